using SDL;

namespace Engine.Desktop;

/// <summary>The OpenGL 3.3 functions that the engine uses, by their own names.</summary>
internal static unsafe class GL
{
    public const uint Triangles = 4, UnsignedInt = 0x1405, UnsignedByte = 0x1401, Float = 0x1406;
    public const uint Texture2D = 0xde1, Texture0 = 0x84c0, Rgba = 0x1908, Rgba8 = 0x8058, Red = 0x1903, R8 = 0x8229, SwizzleR = 0x8e42, SwizzleA = 0x8e45, UnpackAlignment = 0xcf5, DepthComponent = 0x1902, DepthComponent24 = 0x81a6;
    public const uint MinFilter = 0x2801, MagFilter = 0x2800, WrapS = 0x2802, WrapT = 0x2803, BaseLevel = 0x813c, CompareMode = 0x884c, CompareFunction = 0x884d;
    public const int Nearest = 0x2600, Linear = 0x2601, LinearMipmapLinear = 0x2703, Repeat = 0x2901, ClampToEdge = 0x812f, CompareToReference = 0x884e;
    public const uint ArrayBuffer = 0x8892, ElementArrayBuffer = 0x8893, StreamDraw = 0x88e0, StaticDraw = 0x88e4;
    public const uint FragmentShader = 0x8b30, VertexShader = 0x8b31, CompileStatus = 0x8b81, LinkStatus = 0x8b82, ActiveUniforms = 0x8b86;
    public const uint Framebuffer = 0x8d40, ReadFramebuffer = 0x8ca8, Renderbuffer = 0x8d41, MaxSamples = 0x8d57, ColorAttachment0 = 0x8ce0, DepthAttachment = 0x8d00;
    public const uint Blend = 0xbe2, DepthTest = 0xb71, ScissorTest = 0xc11, CullFace = 0xb44, PolygonOffsetFill = 0x8037, One = 1, OneMinusSrcAlpha = 0x303;
    public const uint ColorBit = 0x4000, DepthBit = 0x100, LessOrEqual = 0x203, Renderer = 0x1f01;

    public static delegate* unmanaged<uint, void> Enable, Disable, Clear, DepthFunc, ActiveTexture, CompileShader, LinkProgram, UseProgram, BindVertexArray, EnableVertexAttribArray, GenerateMipmap;
    public static delegate* unmanaged<byte, void> DepthMask;
    public static delegate* unmanaged<float, float, float, float, void> ClearColor;
    public static delegate* unmanaged<float, float, void> PolygonOffset;
    public static delegate* unmanaged<int, int, int, int, void> Viewport, Scissor;
    public static delegate* unmanaged<uint, uint, void> BlendFunc, BindTexture, BindBuffer, BindFramebuffer, BindRenderbuffer, AttachShader;
    public static delegate* unmanaged<int, uint*, void> GenTextures, DeleteTextures, GenBuffers, DeleteBuffers, GenVertexArrays, DeleteVertexArrays, GenFramebuffers, DeleteFramebuffers, GenRenderbuffers, DeleteRenderbuffers;
    public static delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexImage2D;
    public static delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexSubImage2D;
    public static delegate* unmanaged<uint, int, int, int, int, int, int, int, void> CopyTexSubImage2D;
    public static delegate* unmanaged<uint, uint, int, void> TexParameteri;
    public static delegate* unmanaged<uint, int, void> PixelStorei;
    public static delegate* unmanaged<uint, nint, void*, uint, void> BufferData;
    public static delegate* unmanaged<uint, nint, nint, void*, void> BufferSubData;
    public static delegate* unmanaged<uint, int, uint, byte, int, nint, void> VertexAttribPointer;
    public static delegate* unmanaged<uint, int, uint, nint, void> DrawElements;
    public static delegate* unmanaged<uint, int, int, void> DrawArrays;
    public static delegate* unmanaged<int, int, int, int, uint, uint, void*, void> ReadPixels;
    public static delegate* unmanaged<uint, int*, void> GetIntegerv;
    public static delegate* unmanaged<uint, byte*> GetString;
    public static delegate* unmanaged<uint, uint> CreateShader;
    public static delegate* unmanaged<uint> CreateProgram;
    public static delegate* unmanaged<void> Finish, Flush;
    public static delegate* unmanaged<uint, int, byte**, int*, void> ShaderSource;
    public static delegate* unmanaged<uint, uint, int*, void> GetShaderiv, GetProgramiv;
    public static delegate* unmanaged<uint, int, int*, byte*, void> GetShaderInfoLog, GetProgramInfoLog;
    public static delegate* unmanaged<uint, byte*, int> GetUniformLocation;
    public static delegate* unmanaged<uint, uint, int, int*, int*, uint*, byte*, void> GetActiveUniform;
    public static delegate* unmanaged<int, int, void> Uniform1i;
    public static delegate* unmanaged<int, float, void> Uniform1f;
    public static delegate* unmanaged<int, float, float, void> Uniform2f;
    public static delegate* unmanaged<int, float, float, float, void> Uniform3f;
    public static delegate* unmanaged<int, float, float, float, float, void> Uniform4f;
    public static delegate* unmanaged<int, int, float*, void> Uniform4fv;
    public static delegate* unmanaged<int, int, byte, float*, void> UniformMatrix4fv;
    public static delegate* unmanaged<uint, uint, uint, uint, int, void> FramebufferTexture2D;
    public static delegate* unmanaged<uint, uint, uint, uint, void> FramebufferRenderbuffer;
    public static delegate* unmanaged<uint, uint, int, int, void> RenderbufferStorage;
    public static delegate* unmanaged<uint, int, uint, int, int, void> RenderbufferStorageMultisample;
    public static delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void> BlitFramebuffer;
    public static delegate* unmanaged<uint, void> DrawBuffer, ReadBuffer;

    /// <summary>Loads all functions; a context must be current.</summary>
    /// <exception cref="EntryPointNotFoundException">This machine's OpenGL is too old; the message says what it lacks.</exception>
    public static void Load()
    {
        // Each field is a pointer to the function of the same name.
        foreach (var field in typeof(GL).GetFields().Where(field => !field.IsLiteral))
        {
            var found = SDL3.SDL_GL_GetProcAddress("gl" + field.Name);
            if (found == 0)
                throw new EntryPointNotFoundException($"This machine's OpenGL has no gl{field.Name}; version 3.3 is needed.");
            field.SetValue(null, found);
        }
    }
}
