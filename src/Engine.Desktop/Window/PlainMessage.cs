using SDL;

namespace Engine.Desktop;

/// <summary>A message in the window library's built-in font, for machines without a usable graphics driver.</summary>
internal static unsafe class PlainMessage
{
    private const int Scale = 2;
    private const int Letter = 8;

    /// <summary>Blocks until a key is pressed or the window is closed.</summary>
    public static void Show(string title, string text)
    {
        const int height = 360;
        var lines = text.Split('\n');
        var width = Math.Max(960, (lines.Max(static line => line.Length) + 4) * Letter * Scale);
        var window = SDL3.SDL_CreateWindow(title, width, height, 0);
        var renderer = SDL3.SDL_CreateRenderer(window, (byte*)null);
        SDL3.SDL_SetRenderScale(renderer, Scale, Scale);
        SDL_Event happened;
        do
        {
            SDL3.SDL_SetRenderDrawColor(renderer, 23, 29, 66, 255);
            SDL3.SDL_RenderClear(renderer);
            SDL3.SDL_SetRenderDrawColor(renderer, 255, 244, 214, 255);
            var top = height / 3f / Scale;
            foreach (var line in lines)
            {
                SDL3.SDL_RenderDebugText(renderer, (width / (float)Scale - line.Length * Letter) / 2, top, line);
                top += Letter * 2;
            }
            SDL3.SDL_RenderPresent(renderer);
        }
        while (SDL3.SDL_WaitEvent(&happened) && happened.Type is not (SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED or SDL_EventType.SDL_EVENT_QUIT));
        SDL3.SDL_DestroyRenderer(renderer);
        SDL3.SDL_DestroyWindow(window);
    }
}
