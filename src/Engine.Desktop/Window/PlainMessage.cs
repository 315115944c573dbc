using Raylib_cs;

namespace Engine.Desktop;

/// <summary>A message in the drawing library's own letters, for machines without any font.</summary>
internal static class PlainMessage
{
    private const int Size = 20;

    /// <summary>Stays until somebody presses a key or closes the window.</summary>
    public static void Show(string text)
    {
        while (!Raylib.WindowShouldClose() && Raylib.GetKeyPressed() == 0)
        {
            Raylib.BeginDrawing();
            Raylib.ClearBackground(new(23, 29, 66, 255));
            var top = Raylib.GetScreenHeight() / 3;
            foreach (var line in text.Split('\n'))
            {
                Raylib.DrawText(line, (Raylib.GetScreenWidth() - Raylib.MeasureText(line, Size)) / 2, top, Size, new(255, 244, 214, 255));
                top += Size * 2;
            }
            Raylib.EndDrawing();
        }
    }
}
