/// <summary>Pictures that follow each other, each shown for a few steps.</summary>
internal sealed class FramePictures<T> where T : class
{
    private const int IntervalFrame = 3;

    private readonly List<(string Path, T? Picture)> _pictures = [];
    private int _frame;
    private int _shown;

    public FramePictures(ResManager resources, EffectFrameSequenceCA? ca)
    {
        foreach (var row in ca?.pathList ?? [])
            _pictures.Add((row.resUrl, resources.GetRes<T>(row.resUrl)));
    }

    public int Count => _pictures.Count;

    /// <summary>The picture of this step.</summary>
    public T? Next()
    {
        if (_pictures.Count == 0)
            return null;
        if (_frame >= (_pictures.Count - 1) * IntervalFrame)
            _frame = _shown = 0;
        else if (_frame++ % IntervalFrame == 0)
            _shown++;
        return _pictures[_shown].Picture;
    }

    public void Release(ResManager resources)
    {
        foreach (var (path, _) in _pictures)
            resources.UnloadRes(path, false, path);
        _pictures.Clear();
    }
}
