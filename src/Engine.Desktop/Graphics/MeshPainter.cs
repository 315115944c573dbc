using System.Numerics;

namespace Engine.Desktop;

/// <summary>Draws meshes with the scene's lights, the shadows of one directional light, and fog.</summary>
internal sealed unsafe class MeshPainter
{
    private const int MaxLights = 8;
    private const int ShadowSize = 2048;

    /// <summary>How dark shadows are, 0 to 1.</summary>
    private const float ShadowStrength = 0.7f;

    /// <summary>The distance from the camera up to which shadows are drawn.</summary>
    private const float ShadowDistance = 40;

    private readonly Vector4[] _places = new Vector4[MaxLights];
    private readonly Vector4[] _colors = new Vector4[MaxLights];
    private readonly Vector4[] _cones = new Vector4[MaxLights];
    private GpuTexture? _shadows;
    private int _lightCount;
    private Light? _sun;
    private Matrix4x4 _toShadow;

    public int Calls { get; set; }

    /// <summary>The first directional light, or none.</summary>
    public static Light? Sun
    {
        get
        {
            foreach (var light in Light.All)
                if (light.Shape == LightShape.Sun)
                    return light;
            return null;
        }
    }

    /// <summary>Collects the lights and renders the shadow map for the camera; the caller binds its target afterwards.</summary>
    public void Prepare(Camera camera, List<MeshRenderer> solid)
    {
        _lightCount = 0;
        _sun = null;
        foreach (var light in Light.All)
        {
            if (_lightCount == MaxLights)
                break;
            var casts = _sun is null && light is { Shape: LightShape.Sun, CastsShadows: true };
            if (casts)
                _sun = light;
            var place = light.Shape == LightShape.Sun ? light.Owner.Forward : light.Owner.Position;
            var ahead = light.Owner.Forward;
            var widest = light.Shape == LightShape.Cone ? MathF.Cos(light.Angle * MathF.PI / 360) : -2;
            _places[_lightCount] = new(place.x, place.y, place.z, light.Shape == LightShape.Sun ? 0 : light.Range);
            _colors[_lightCount] = new(light.Color.r * light.Intensity, light.Color.g * light.Intensity, light.Color.b * light.Intensity, casts ? 1 : 0);
            _cones[_lightCount++] = new(ahead.x, ahead.y, ahead.z, widest);
        }
        if (_sun is not null && solid.Count > 0)
            DrawShadows(camera, solid);
    }

    public void DrawSolid(Camera camera, List<MeshRenderer> solid)
    {
        foreach (var mesh in solid)
            for (var part = 0; Alive(mesh.Mesh) && part < mesh.Mesh.Parts.Length; part++)
                if (mesh.IsSolid(part))
                    Draw(mesh, part, camera, isSolid: true);
    }

    public void Draw(MeshRenderer renderer, int part, Camera camera, bool isSolid)
    {
        if (!Alive(renderer.Mesh) || part >= renderer.Mesh.Parts.Length)
            return;
        var material = renderer.MaterialOf(part);
        var texture = (renderer.AllValues?.GetTexture("_MainTex")) ?? material?.Values.GetTexture("_MainTex");
        var image = GpuTexture.Of(texture);
        GL.Enable(GL.DepthTest);
        GL.DepthFunc(GL.LessOrEqual);
        GL.DepthMask((byte)(isSolid ? 1 : 0));
        if (isSolid)
            GL.Disable(GL.Blend);
        else
            GL.Enable(GL.Blend);
        GL.BlendFunc(GL.One, GL.OneMinusSrcAlpha);
        var program = ShaderLibrary.Get(ShaderKind.Mesh, material?.Shader);
        program.Use();
        GpuTexture.Bind(image, 0);
        program.Set("imageSize", texture?.Width ?? 1, texture?.Height ?? 1);
        program.Set("additive", material is { IsAdditive: true } ? 1f : 0);
        program.Set("toWorld", renderer.Owner.ToWorld);
        program.Set("toPicture", camera.ToPicture);
        program.Set("toShadow", _toShadow);
        var (eye, ahead) = (camera.Owner.Position, camera.Owner.Forward);
        program.Set("eye", camera.IsOrthographic ? eye - ahead * 1000 : eye);
        program.Set("depthPlane", camera.IsOrthographic ? new Vector4(ahead.x, ahead.y, ahead.z, -Vector3.Dot(ahead, eye)) : default);
        SetScene(program, renderer.ReceivesShadow);
        ValueSetter.Apply(program, material?.Values, renderer.AllValues, renderer.UsesProbes ? ReflectionProbe.At(renderer.Bounds.Centre) : null);
        DrawPart(renderer.Mesh, part);
    }

    private void SetScene(ShaderProgram program, bool receivesShadow)
    {
        var strength = RenderSettings.AmbientIntensity;
        var isFlat = RenderSettings.Ambient == AmbientSource.Flat;
        program.Set("ambientSky", Light3(RenderSettings.SkyColor, strength));
        program.Set("ambientEquator", Light3(isFlat ? RenderSettings.SkyColor : RenderSettings.EquatorColor, strength));
        program.Set("ambientGround", Light3(isFlat ? RenderSettings.SkyColor : RenderSettings.GroundColor, strength));
        program.Set("lightCount", _lightCount);
        program.Set("lightPlace", _places.AsSpan(0, _lightCount));
        program.Set("lightColor", _colors.AsSpan(0, _lightCount));
        program.Set("lightCone", _cones.AsSpan(0, _lightCount));
        program.Set("shadowStrength", _sun is not null && receivesShadow ? ShadowStrength : 0);
        program.Set("fogColor", RenderSettings.FogColor);
        program.Set("fogCurve", new Vector4(RenderSettings.HasFog ? (int)RenderSettings.FogCurve : 0, RenderSettings.FogDensity, RenderSettings.FogStart, RenderSettings.FogEnd));
    }

    private static Vector3 Light3(Color color, float strength) => new Vector3(color.r, color.g, color.b) * strength;

    private void DrawPart(Mesh mesh, int part)
    {
        GpuBuffers.Of(mesh);
        var first = 0;
        for (var index = 0; index < part; index++)
            first += mesh.Parts[index].Length;
        GL.DrawElements(GL.Triangles, mesh.Parts[part].Length, GL.UnsignedInt, (nint)first * sizeof(uint));
        Calls++;
    }

    private void DrawShadows(Camera camera, List<MeshRenderer> solid)
    {
        _shadows ??= MakeShadowMap();
        _toShadow = ShadowMatrix(camera, _sun!.Owner);
        // While shaders can read a texture, drawing into it is undefined.
        ShaderProgram.SetTexture(ShaderProgram.ShadowUnit, null);
        _shadows.BindAsTarget(ShadowSize, ShadowSize);
        GL.Viewport(0, 0, ShadowSize, ShadowSize);
        GL.Disable(GL.ScissorTest);
        GL.Enable(GL.DepthTest);
        GL.DepthFunc(GL.LessOrEqual);
        GL.DepthMask(1);
        GL.Clear(GL.DepthBit);
        // A depth offset prevents shadow acne.
        GL.Enable(GL.PolygonOffsetFill);
        GL.PolygonOffset(2, 4);
        var program = ShaderLibrary.Get(ShaderKind.Mesh, null);
        program.Use();
        program.Set("toPicture", _toShadow);
        foreach (var renderer in solid)
        {
            if (!renderer.CastsShadow || !Alive(renderer.Mesh))
                continue;
            program.Set("toWorld", renderer.Owner.ToWorld);
            for (var part = 0; part < renderer.Mesh.Parts.Length; part++)
                if (renderer.IsSolid(part))
                    DrawPart(renderer.Mesh, part);
        }
        GL.Disable(GL.PolygonOffsetFill);
        _shadows.Bind(ShaderProgram.ShadowUnit);
    }

    private static Matrix4x4 ShadowMatrix(Camera camera, SceneObject sun)
    {
        var turned = Matrix4x4.CreateFromQuaternion(sun.Rotation.Inverse);
        var centre = (Vector3)System.Numerics.Vector3.Transform(camera.Owner.Position + camera.Owner.Forward * (ShadowDistance / 2), turned);
        // Aligned with the texels of the shadow map, so that the edges of shadows don't flicker while the camera moves.
        var texel = ShadowDistance * 2 / ShadowSize;
        centre = new(MathF.Round(centre.x / texel) * texel, MathF.Round(centre.y / texel) * texel, centre.z);
        return turned * Matrix4x4.CreateTranslation(-centre) * Matrix4x4.CreateOrthographicLeftHanded(ShadowDistance * 2, ShadowDistance * 2, -ShadowDistance * 3, ShadowDistance * 3);
    }

    private static GpuTexture MakeShadowMap()
    {
        var map = new GpuTexture(new(ShadowSize, ShadowSize, name: "Shadows") { IsTarget = true, IsDepth = true }, [], []);
        map.Bind(ShaderProgram.ShadowUnit);
        GL.TexParameteri(GL.Texture2D, GL.CompareMode, GL.CompareToReference);
        GL.TexParameteri(GL.Texture2D, GL.CompareFunction, (int)GL.LessOrEqual);
        return map;
    }
}
