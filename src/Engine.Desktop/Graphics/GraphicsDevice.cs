using System.Numerics;

namespace Engine.Desktop;

/// <summary>Renders whole frames: every camera in order, its image effects, and the canvases on top.</summary>
internal sealed unsafe partial class GraphicsDevice : IGraphicsDevice, IDisposable
{
    private readonly MeshPainter _meshes = new();
    private readonly ListPainter _lists;
    private readonly uint _emptyArray;
    private Texture? _world;
    private Texture? _behind;
    private readonly SmoothTarget _smooth = new();
    private Texture? _target;
    private Texture? _screen;
    private bool _isSmooth;

    public GraphicsDevice(SystemWindow window)
    {
        GL.Load();
        _uploader = Uploader.Begin(window);
        _lists = new(_meshes, CopyBehind);
        uint array;
        GL.GenVertexArrays(1, &array);
        _emptyArray = array;
        GL.Disable(GL.CullFace);
        // Rows of textures with one byte per pixel may have any length.
        GL.PixelStorei(GL.UnpackAlignment, 1);
        Graphics.Device = this;
    }

    /// <summary>The number of draw calls of the last frame.</summary>
    public int Calls { get; private set; }

    /// <summary>Frees what was unloaded, which also happens while the window can't be seen and nothing is drawn.</summary>
    public static void FreeUnloaded()
    {
        GpuTexture.FreeGone();
        GpuTrash.Empty();
    }

    /// <summary>Renders the frame into the window's back buffer.</summary>
    public void DrawFrame()
    {
        _lists.Calls = _meshes.Calls = 0;
        CanvasTree.Paint();
        BindTarget(null);
        ClearAll(Color.FromBits(0x0b0f26ff), GL.ColorBit | GL.DepthBit);
        var cameras = Camera.All;
        // By index: a callback may enable or disable cameras.
        for (var index = 0; index < cameras.Count; index++)
            Draw(cameras[index], TargetOf(cameras[index]));
        ShowWorld();
        BindTarget(null);
        foreach (var layer in CanvasLayer.All)
            if (layer.Camera is null)
                _lists.Draw(layer.List, layer.ToPicture);
        Calls = _lists.Calls + _meshes.Calls;
    }

    public void Blit(Texture source, Texture target, Material? material, int pass)
    {
        var (first, last) = pass < 0 ? (0, ShaderLibrary.Get(ShaderKind.Effect, material?.Shader).Passes - 1) : (pass, pass);
        var from = source;
        for (var index = first; index <= last; index++)
        {
            var into = index == last ? target : Graphics.GetTemporary(target.Width, target.Height);
            BindTarget(into);
            Cover(ShaderLibrary.Get(ShaderKind.Effect, material?.Shader, index), from, material, blends: false);
            if (from != source)
                Graphics.Release(from);
            from = into;
        }
    }

    public void Draw(DrawList list, in Matrix4x4 toPicture, Texture target, Camera? camera)
    {
        BindTarget(target);
        ClearAll(Color.Clear, GL.ColorBit | GL.DepthBit);
        _lists.Draw(list, toPicture, camera);
    }

    public byte[] Read(Texture texture)
    {
        BindTarget(texture);
        return ReadPixels(texture.Width, texture.Height);
    }

    /// <summary>Reads back the window's pixels, bottom row first.</summary>
    public byte[] ReadWindow()
    {
        BindTarget(null);
        return ReadPixels(Screen.Width, Screen.Height);
    }

    public void Dispose()
    {
        Graphics.Device = null;
        _uploader?.Dispose();
        GpuTrash.CloseWindow();
        ShaderLibrary.Forget();
    }

    private static byte[] ReadPixels(int width, int height)
    {
        var pixels = new byte[width * height * 4];
        fixed (byte* data = pixels)
            GL.ReadPixels(0, 0, width, height, GL.Rgba, GL.UnsignedByte, data);
        return pixels;
    }

    private void Draw(Camera camera, Texture? target)
    {
        var picture = camera.Gather();
        if (CanvasTree.Hides(camera))
        {
            // Covered triangles are only drawn to warm up their textures and shaders, which can wait if the frame is late.
            // The camera's canvases are still drawn, since one of them may be the cover.
            if (Clock.IsLate)
                picture.Flat.Clear();
            else
                picture.Flat.Cover();
        }
        _meshes.Prepare(camera, picture.Solid);
        var (width, height) = SizeOf(target);
        var view = new Rect(MathF.Round(camera.View.x * width), MathF.Round(camera.View.y * height), MathF.Round(camera.View.width * width), MathF.Round(camera.View.height * height));
        if (view.width >= 1 && view.height >= 1)
        {
            if (picture.Solid.Count > 0 || Alive(camera.Draft) || HasEffects(camera))
                DrawApart(camera, picture, target, view);
            else
            {
                BindTarget(target);
                DrawView(camera, picture, view, isOver: false);
            }
        }
        camera.Drawn();
    }

    /// <summary>The size of a target, or of the window for none.</summary>
    private static (int Width, int Height) SizeOf(Texture? target) => target is null ? (Screen.Width, Screen.Height) : (target.Width, target.Height);

    private static bool HasEffects(Camera camera)
    {
        var parts = camera.Owner.Components;
        for (var index = 0; index < parts.Count; index++)
            if (parts[index] is ImageEffect { IsActiveAndEnabled: true })
                return true;
        return false;
    }

    /// <summary>Renders a camera into a texture of its own, for anti-aliasing and image effects.</summary>
    private void DrawApart(Camera camera, CameraPicture picture, Texture? target, Rect view)
    {
        var draft = Alive(camera.Draft) ? camera.Draft : null;
        var (width, height) = draft is null ? ((int)view.width, (int)view.height) : (draft.Width, draft.Height);
        var current = draft ?? Graphics.GetTemporary(width, height);
        var last = LastEffect(camera, target, view);
        BindTarget(current);
        if (picture.Solid.Count > 0)
            _smooth.Bind(width, height);
        _isSmooth = picture.Solid.Count > 0;
        DrawView(camera, picture, new(0, 0, width, height), isOver: true);
        if (_isSmooth)
            _smooth.BringInto(GpuTexture.Of(current)!);
        _isSmooth = false;
        // By index: an effect may add or remove components.
        for (var index = 0; index < camera.Owner.Components.Count; index++)
        {
            if (camera.Owner.Components[index] is not ImageEffect { IsActiveAndEnabled: true } effect)
                continue;
            var next = effect == last ? target ?? WholeScreen() : Graphics.GetTemporary(width, height);
            Graphics.LastTarget = null;
            Guard.Run(static step => step.effect.Apply(step.current, step.next), (effect, current, next));
            var isDone = Graphics.LastTarget == next;
            if (isDone && effect == last)
            {
                Release(current, draft);
                return;
            }
            if (isDone)
                (current, next) = (next, current);
            if (effect != last)
                Release(next, draft);
        }
        BindTarget(target);
        SetView(view);
        DrawOver(current);
        Release(current, draft);
    }

    private static void Release(Texture used, Texture? draft)
    {
        if (used != draft)
            Graphics.Release(used);
    }

    /// <summary>The last effect, if it can write directly into the target because the camera covers all of it; or none.</summary>
    private static ImageEffect? LastEffect(Camera camera, Texture? target, Rect view)
    {
        var (width, height) = SizeOf(target);
        if (camera.Clear is not (CameraClear.Sky or CameraClear.Color) || camera.Background.a < 1 || view != new Rect(0, 0, width, height))
            return null;
        for (var index = camera.Owner.Components.Count - 1; index >= 0; index--)
            if (camera.Owner.Components[index] is ImageEffect { IsActiveAndEnabled: true } effect)
                return effect;
        return null;
    }

    /// <summary>Represents the window's back buffer where effects need a texture.</summary>
    private Texture WholeScreen()
    {
        if (_screen is null || _screen.Width != Screen.Width || _screen.Height != Screen.Height)
            _screen = new(Screen.Width, Screen.Height, name: "Screen") { IsTarget = true };
        return _screen;
    }

    /// <summary>Makes the depth buffer of the solid meshes available to shaders.</summary>
    private void CopyDepth(Texture map)
    {
        var copy = GpuTexture.Of(map)!;
        if (_isSmooth)
        {
            _smooth.BringInto(copy, GL.DepthBit);
            _smooth.Bind(map.Width, map.Height);
        }
        else if (!copy.IsFar)
        {
            copy.BindAsTarget(map.Width, map.Height);
            ClearAll(default, GL.DepthBit);
            GpuTexture.Of(_target)!.BindAsTarget(map.Width, map.Height);
        }
        copy.IsFar = !_isSmooth;
    }

    private void DrawView(Camera camera, CameraPicture picture, Rect view, bool isOver)
    {
        SetView(view);
        var clears = camera.Clear;
        if (clears is CameraClear.Sky or CameraClear.Color)
            ClearAll(camera.Background, GL.ColorBit | GL.DepthBit);
        else if (isOver)
            ClearAll(Color.Clear, GL.ColorBit | GL.DepthBit);
        else if (clears == CameraClear.Depth)
            ClearAll(default, GL.DepthBit);
        if (clears == CameraClear.Sky)
            DrawSky(camera);
        GpuTexture.SkippedLevels = HasCanvas(camera) ? 0 : Quality.TextureLimit;
        _meshes.DrawSolid(camera, picture.Solid);
        if (isOver && Alive(camera.DepthMap))
            CopyDepth(camera.DepthMap);
        _lists.Draw(picture.Flat, camera.ToPicture, camera, isBehindSolid: picture.Solid.Count > 0);
        GpuTexture.SkippedLevels = 0;
        foreach (var layer in CanvasLayer.All)
            if (layer.Camera == camera)
                _lists.Draw(layer.List, layer.ToPicture, camera);
        GL.Disable(GL.ScissorTest);
    }

    private void DrawSky(Camera camera)
    {
        var program = ShaderLibrary.Get(ShaderKind.Sky, RenderSettings.Sky?.Shader);
        program.Use();
        var height = camera.IsOrthographic ? 0.2f : camera.HalfHeight(1);
        program.Set("ahead", camera.Owner.Forward);
        program.Set("across", camera.Owner.Right * (height * camera.Aspect));
        program.Set("above", camera.Owner.Up * height);
        program.Set("skyColor", ToLight(RenderSettings.SkyColor));
        // With fog, the horizon must have its colour, or the edge of the land would be visible.
        program.Set("equatorColor", ToLight(RenderSettings.HasFog ? RenderSettings.FogColor : RenderSettings.EquatorColor));
        program.Set("groundColor", ToLight(RenderSettings.HasFog ? RenderSettings.FogColor : RenderSettings.GroundColor));
        var sun = MeshPainter.Sun;
        program.Set("sunDirection", sun?.Owner.Forward ?? Vector3.Up);
        program.Set("sunColor", sun is null ? default : ToLight(sun.Color) * sun.Intensity);
        Cover(program, RenderSettings.Sky?.Values.GetTexture("_MainTex"), RenderSettings.Sky, blends: false);
    }

    private static Vector3 ToLight(Color color) => new(color.r, color.g, color.b);

    private void DrawOver(Texture source) => Cover(ShaderLibrary.Get(ShaderKind.Effect, null), source, null, blends: true);

    /// <summary>Fills the whole view with a shader.</summary>
    private void Cover(ShaderProgram program, Texture? source, Material? material, bool blends)
    {
        GL.Disable(GL.DepthTest);
        GL.DepthMask(0);
        if (blends)
            GL.Enable(GL.Blend);
        else
            GL.Disable(GL.Blend);
        GL.BlendFunc(GL.One, GL.OneMinusSrcAlpha);
        program.Use();
        var image = GpuTexture.Of(source);
        GpuTexture.Bind(image, 0);
        program.Set("imageSize", source?.Width ?? 1, source?.Height ?? 1);
        ValueSetter.Apply(program, material?.Values, null);
        GL.BindVertexArray(_emptyArray);
        GL.DrawArrays(GL.Triangles, 0, 3);
        _lists.Calls++;
    }

    /// <summary>The camera's own target, the texture with the world's resolution, or none for the window.</summary>
    private Texture? TargetOf(Camera camera)
    {
        if (Alive(camera.Target))
            return camera.Target;
        // Canvases always have the window's resolution.
        var (width, height) = Screen.WorldPicture;
        if (height == Screen.Height || HasCanvas(camera))
        {
            ShowWorld();
            return null;
        }
        if (_world is null)
        {
            _world = Graphics.GetTemporary(width, height);
            BindTarget(_world);
            ClearAll(Color.Clear, GL.ColorBit | GL.DepthBit);
        }
        return _world;
    }

    /// <summary>Scales the texture with the world's resolution to the window.</summary>
    private void ShowWorld()
    {
        if (_world is null)
            return;
        BindTarget(null);
        DrawOver(_world);
        Graphics.Release(_world);
        _world = null;
    }

    private static bool HasCanvas(Camera camera)
    {
        foreach (var layer in CanvasLayer.All)
            if (layer.Camera == camera)
                return true;
        return false;
    }

    /// <summary>A copy of the current render target, for shaders that distort it.</summary>
    private GpuTexture CopyBehind()
    {
        var (width, height) = SizeOf(_target);
        if (!Alive(_behind) || _behind.Width != width || _behind.Height != height)
        {
            _behind?.Unload();
            _behind = new(width, height, name: "Behind") { IsTarget = true };
        }
        var copy = GpuTexture.Of(_behind)!;
        if (_isSmooth)
        {
            _smooth.BringInto(copy);
            _smooth.Bind(width, height);
        }
        else
            copy.CopyTarget(width, height);
        return copy;
    }

    private void BindTarget(Texture? next)
    {
        _target = next == _screen ? null : next;
        GL.Disable(GL.ScissorTest);
        if (_target is not null && GpuTexture.Of(_target) is { } texture)
        {
            texture.BindAsTarget(_target.Width, _target.Height);
            GL.Viewport(0, 0, _target.Width, _target.Height);
            _lists.View = new(0, 0, _target.Width, _target.Height);
            return;
        }
        GL.BindFramebuffer(GL.Framebuffer, 0);
        GL.Viewport(0, 0, Screen.Width, Screen.Height);
        _lists.View = new(0, 0, Screen.Width, Screen.Height);
    }

    private void SetView(Rect view)
    {
        GL.Viewport((int)view.x, (int)view.y, (int)view.width, (int)view.height);
        _lists.View = new((int)view.x, (int)view.y, (int)view.Right, (int)view.Top);
        _lists.View.Limit();
    }

    private static void ClearAll(Color color, uint bits)
    {
        GL.DepthMask(1);
        GL.ClearColor(color.r * color.a, color.g * color.a, color.b * color.a, color.a);
        GL.Clear(bits);
    }
}
