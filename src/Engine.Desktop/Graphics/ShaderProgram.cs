using System.Numerics;
using System.Text;

namespace Engine.Desktop;

/// <summary>A uniform that materials set: the id of its name, its type and location, and the texture unit.</summary>
internal readonly record struct MaterialValue(int Id, uint Kind, int Place, int? Unit)
{
    public bool IsMatrix => Kind == ShaderProgram.MatrixKind;
}

/// <summary>A linked shader program and the locations of its uniforms.</summary>
internal sealed unsafe class ShaderProgram
{
    /// <summary>The texture unit of the shadow map, the same in all programs.</summary>
    public const int ShadowUnit = 15;

    private const uint FloatKind = 0x1406, Vector2Kind = 0x8b50, Vector3Kind = 0x8b51, Vector4Kind = 0x8b52, IntKind = 0x1404, BoolKind = 0x8b56;
    internal const uint MatrixKind = 0x8b5c;
    private const uint SamplerKind = 0x8b5e, ShadowKind = 0x8b62;

    private readonly uint _id;
    private readonly Dictionary<string, int> _places = [];
    private readonly Dictionary<string, int> _units = [];

    /// <exception cref="InvalidDataException">The shader can't be compiled; the message says why.</exception>
    public ShaderProgram(string vertex, string fragment, int passes)
    {
        Passes = passes;
        _id = GL.CreateProgram();
        GL.AttachShader(_id, Compile(GL.VertexShader, vertex));
        GL.AttachShader(_id, Compile(GL.FragmentShader, fragment));
        GL.LinkProgram(_id);
        int good;
        GL.GetProgramiv(_id, GL.LinkStatus, &good);
        if (good == 0)
            throw new InvalidDataException(Message(GL.GetProgramInfoLog, _id));
        ReadPlaces();
    }

    /// <summary>The number of passes of an image effect.</summary>
    public int Passes { get; }

    /// <summary>The uniforms that materials set: their names start with "_".</summary>
    public List<MaterialValue> MaterialValues { get; } = [];

    public void Use()
    {
        GL.UseProgram(_id);
        Set("time", Clock.Flow);
    }

    public bool IsTexture(string name) => _units.ContainsKey(name);

    public void Set(string name, int value)
    {
        if (_places.TryGetValue(name, out var place))
            GL.Uniform1i(place, value);
    }

    public void Set(string name, float value)
    {
        if (_places.TryGetValue(name, out var place))
            GL.Uniform1f(place, value);
    }

    public void Set(string name, float x, float y)
    {
        if (_places.TryGetValue(name, out var place))
            GL.Uniform2f(place, x, y);
    }

    public void Set(string name, Vector3 value)
    {
        if (_places.TryGetValue(name, out var place))
            GL.Uniform3f(place, value.x, value.y, value.z);
    }

    public void Set(string name, Color value) => Set(name, new Vector4(value.r, value.g, value.b, value.a));

    public void Set(string name, Vector4 value)
    {
        if (_places.TryGetValue(name, out var place))
            GL.Uniform4f(place, value.x, value.y, value.z, value.w);
    }

    public void Set(string name, ReadOnlySpan<Vector4> values)
    {
        if (!_places.TryGetValue(name, out var place) || values.Length == 0)
            return;
        fixed (Vector4* data = values)
            GL.Uniform4fv(place, values.Length, (float*)data);
    }

    public void Set(string name, in Matrix4x4 value)
    {
        if (_places.TryGetValue(name, out var place))
            Set(place, value);
    }

    public static void Set(int place, in Matrix4x4 value)
    {
        fixed (Matrix4x4* data = &value)
            GL.UniformMatrix4fv(place, 1, 0, (float*)data);
    }

    public void Set(string name, ReadOnlySpan<Matrix4x4> values)
    {
        if (!_places.TryGetValue(name, out var place) || values.Length == 0)
            return;
        fixed (Matrix4x4* data = values)
            GL.UniformMatrix4fv(place, values.Length, 0, (float*)data);
    }

    /// <summary>Sets a uniform, with as many components as the shader declares.</summary>
    public static void Set(in MaterialValue declared, Vector4 value)
    {
        var place = declared.Place;
        switch (declared.Kind)
        {
            case FloatKind:
                GL.Uniform1f(place, value.x);
                break;
            case Vector2Kind:
                GL.Uniform2f(place, value.x, value.y);
                break;
            case Vector3Kind:
                GL.Uniform3f(place, value.x, value.y, value.z);
                break;
            case Vector4Kind:
                GL.Uniform4f(place, value.x, value.y, value.z, value.w);
                break;
            case IntKind or BoolKind:
                GL.Uniform1i(place, (int)value.x);
                break;
        }
    }

    /// <summary>Binds a texture to a sampler; none is black.</summary>
    public void SetTexture(string name, GpuTexture? texture) => SetTexture(_units[name], texture);

    public static void SetTexture(int unit, GpuTexture? texture)
    {
        if (texture is not null)
        {
            texture.Bind(unit);
            return;
        }
        GL.ActiveTexture(GL.Texture0 + (uint)unit);
        GL.BindTexture(GL.Texture2D, 0);
    }

    private void ReadPlaces()
    {
        int count;
        GL.GetProgramiv(_id, GL.ActiveUniforms, &count);
        GL.UseProgram(_id);
        var name = stackalloc byte[256];
        for (var index = 0u; index < count; index++)
        {
            int length, size;
            uint kind;
            GL.GetActiveUniform(_id, index, 256, &length, &size, &kind, name);
            var place = GL.GetUniformLocation(_id, name);
            var text = Encoding.ASCII.GetString(name, length).Replace("[0]", "");
            _places[text] = place;
            if (kind is SamplerKind or ShadowKind)
            {
                // The main texture always uses unit 0.
                var unit = text == "image" ? 0 : kind == ShadowKind ? ShadowUnit : _units.Count + 1;
                _units[text] = unit;
                GL.Uniform1i(place, unit);
            }
            if (text[0] == '_')
                MaterialValues.Add(new(ShaderNames.IdOf(text), kind, place, _units.TryGetValue(text, out var textureUnit) ? textureUnit : null));
        }
    }

    private static uint Compile(uint kind, string text)
    {
        var shader = GL.CreateShader(kind);
        fixed (byte* source = Encoding.UTF8.GetBytes(text + '\0'))
        {
            var lines = source;
            GL.ShaderSource(shader, 1, &lines, null);
        }
        GL.CompileShader(shader);
        int good;
        GL.GetShaderiv(shader, GL.CompileStatus, &good);
        return good != 0 ? shader : throw new InvalidDataException(Message(GL.GetShaderInfoLog, shader));
    }

    private static string Message(delegate* unmanaged<uint, int, int*, byte*, void> read, uint id)
    {
        var text = stackalloc byte[1024];
        int length;
        read(id, 1024, &length, text);
        return Encoding.UTF8.GetString(text, length).Trim().Replace('\n', ' ');
    }
}
