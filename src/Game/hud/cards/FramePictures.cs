/// <summary>Pictures that follow each other, each shown for a few steps.</summary>
internal sealed class FramePictures<T> where T : class
{
    private const int intervalFrame = 3;

    private readonly List<(string Path, T? Picture)> pictures = [];
    private int frame;
    private int shown;

    public FramePictures(ResManager resources, EffectFrameSequenceCA? ca)
    {
        foreach (var row in ca?.pathList ?? [])
            pictures.Add((row.resUrl, resources.GetRes<T>(row.resUrl)));
    }

    public int Count => pictures.Count;

    /// <summary>The picture of this step.</summary>
    public T? Next()
    {
        if (pictures.Count == 0)
            return null;
        if (frame >= (pictures.Count - 1) * intervalFrame)
            frame = shown = 0;
        else if (frame++ % intervalFrame == 0)
            shown++;
        return pictures[shown].Picture;
    }

    public void Release(ResManager resources)
    {
        foreach (var (path, _) in pictures)
            resources.UnloadRes(path, false, path);
        pictures.Clear();
    }
}
