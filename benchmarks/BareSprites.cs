using Engine;
using Engine.Desktop;

namespace Bench;

/// <summary>Sprites in a loop of bare OpenGL calls: one buffer, refilled for each frame, and one draw call.</summary>
internal sealed unsafe class BareSprites
{
    private const string InVertex = """
        #version 330 core
        layout(location = 0) in vec2 position;
        layout(location = 1) in vec2 corner;
        out vec2 uv;
        void main() { uv = corner; gl_Position = vec4(position.x / 640.0 - 1.0, 1.0 - position.y / 360.0, 0.0, 1.0); }
        """;

    private const string InFragment = """
        #version 330 core
        in vec2 uv;
        uniform sampler2D image;
        out vec4 color;
        void main() { color = texture(image, uv); }
        """;

    private readonly ShaderProgram _program = new(InVertex, InFragment, 1);
    private readonly GpuTexture _texture;
    private readonly (Vector2 Place, Vector2 Corner)[] _vertices;
    private readonly uint _vertexArray, _buffer;

    public BareSprites(Texture texture, int count)
    {
        _texture = GpuTexture.Of(texture)!;
        _vertices = new (Vector2, Vector2)[count * 4];
        var indices = Enumerable.Range(0, count).SelectMany(static quad => new[] { 0, 1, 2, 0, 2, 3 }.Select(corner => (uint)(quad * 4 + corner))).ToArray();
        uint array;
        var buffers = stackalloc uint[2];
        GL.GenVertexArrays(1, &array);
        GL.GenBuffers(2, buffers);
        (_vertexArray, _buffer) = (array, buffers[0]);
        GL.BindVertexArray(array);
        GL.BindBuffer(GL.ElementArrayBuffer, buffers[1]);
        fixed (uint* data = indices)
            GL.BufferData(GL.ElementArrayBuffer, indices.Length * sizeof(uint), data, GL.StaticDraw);
        GL.BindBuffer(GL.ArrayBuffer, _buffer);
        for (var input = 0u; input < 2; input++)
        {
            GL.EnableVertexAttribArray(input);
            GL.VertexAttribPointer(input, 2, GL.Float, 0, 16, (nint)input * 8);
        }
    }

    /// <summary>Sets a sprite's middle, and which part of the picture it shows.</summary>
    public void Set(int index, float x, float y, float side, float left, float right)
    {
        var half = side / 2;
        _vertices[index * 4] = (new(x - half, y - half), new(left, 0));
        _vertices[index * 4 + 1] = (new(x + half, y - half), new(right, 0));
        _vertices[index * 4 + 2] = (new(x + half, y + half), new(right, 1));
        _vertices[index * 4 + 3] = (new(x - half, y + half), new(left, 1));
    }

    public void Draw()
    {
        GL.BindFramebuffer(GL.Framebuffer, 0);
        GL.Viewport(0, 0, Screen.Width, Screen.Height);
        GL.Disable(GL.DepthTest);
        GL.Enable(GL.Blend);
        GL.BlendFunc(GL.One, GL.OneMinusSrcAlpha);
        GL.ClearColor(0, 0, 0, 1);
        GL.Clear(GL.ColorBit);
        _program.Use();
        _texture.Bind(0);
        GL.BindVertexArray(_vertexArray);
        GL.BindBuffer(GL.ArrayBuffer, _buffer);
        var size = _vertices.Length * 16;
        GL.BufferData(GL.ArrayBuffer, size, null, GL.StreamDraw);
        fixed (void* data = _vertices)
            GL.BufferSubData(GL.ArrayBuffer, 0, size, data);
        GL.DrawElements(GL.Triangles, _vertices.Length / 4 * 6, GL.UnsignedInt, 0);
    }
}
