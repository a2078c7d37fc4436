using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// The calls that draw, one to one as the graphics library has them. All that is drawn in each frame goes through here, so that a
/// <see cref="Tape"/> can keep a frame and play it again with nothing around it.
/// </summary>
static unsafe class Gl
{
    const uint Colour = 0x4000, Depth = 0x0100, Stencil = 0x0400;

    // The window library lacks these.
    static readonly nint _library = NativeLibrary.Load(GraphicsCard.Library);
    static readonly delegate* unmanaged<uint, void> _clear = Find("glClear"), _drawTo = Find("glDrawBuffer"), _readFrom = Find("glReadBuffer");

    /// <summary>Keeps what is drawn while it is set.</summary>
    public static Tape? Tape { get; set; }

    /// <summary>The framebuffer in use has no colour. Unless it is told so, a driver that goes by the letter draws nothing on it.</summary>
    public static void KeepDepthAlone()
    {
        const uint nowhere = 0;
        _drawTo(nowhere);
        _readFrom(nowhere);
    }

    public static void EnableDepthTest()
    {
        Tape?.Keep(Rlgl.EnableDepthTest);
        Rlgl.EnableDepthTest();
    }

    public static void DisableDepthTest()
    {
        Tape?.Keep(Rlgl.DisableDepthTest);
        Rlgl.DisableDepthTest();
    }

    public static void EnableDepthMask()
    {
        Tape?.Keep(Rlgl.EnableDepthMask);
        Rlgl.EnableDepthMask();
    }

    public static void DisableDepthMask()
    {
        Tape?.Keep(Rlgl.DisableDepthMask);
        Rlgl.DisableDepthMask();
    }

    public static void EnableColorBlend()
    {
        Tape?.Keep(Rlgl.EnableColorBlend);
        Rlgl.EnableColorBlend();
    }

    public static void DisableColorBlend()
    {
        Tape?.Keep(Rlgl.DisableColorBlend);
        Rlgl.DisableColorBlend();
    }

    public static void EnableBackfaceCulling()
    {
        Tape?.Keep(Rlgl.EnableBackfaceCulling);
        Rlgl.EnableBackfaceCulling();
    }

    public static void DisableBackfaceCulling()
    {
        Tape?.Keep(Rlgl.DisableBackfaceCulling);
        Rlgl.DisableBackfaceCulling();
    }

    /// <summary>The stencil too, which nobody uses: it shares its bytes with the depth, and to spare it takes longer.</summary>
    public static void ClearScreenBuffers()
    {
        Tape?.Keep(ClearScreenBuffers);
        _clear(Colour | Depth | Stencil);
    }

    public static void DisableShader()
    {
        Tape?.Keep(Rlgl.DisableShader);
        Rlgl.DisableShader();
    }

    public static void DisableVertexArray()
    {
        Tape?.Keep(Rlgl.DisableVertexArray);
        Rlgl.DisableVertexArray();
    }

    public static void DisableFramebuffer()
    {
        Tape?.Keep(Rlgl.DisableFramebuffer);
        Rlgl.DisableFramebuffer();
    }

    /// <summary>Which side of a surface is not drawn: the back, or in a mirror the front.</summary>
    public static void Cull(bool front)
    {
        if (Tape != null) Keep(front);
        Rlgl.SetCullFace(front ? 0 : 1);

        static void Keep(bool front) => Tape!.Keep(() => Rlgl.SetCullFace(front ? 0 : 1));
    }

    public static void EnableShader(uint id)
    {
        if (Tape != null) Keep(id);
        Rlgl.EnableShader(id);

        static void Keep(uint id) => Tape!.Keep(() => Rlgl.EnableShader(id));
    }

    public static void EnableTexture(uint id)
    {
        if (Tape != null) Keep(id);
        Rlgl.EnableTexture(id);

        static void Keep(uint id) => Tape!.Keep(() => Rlgl.EnableTexture(id));
    }

    public static void EnableVertexArray(uint id)
    {
        if (Tape != null) Keep(id);
        Rlgl.EnableVertexArray(id);

        static void Keep(uint id) => Tape!.Keep(() => Rlgl.EnableVertexArray(id));
    }

    public static void EnableFramebuffer(uint id)
    {
        if (Tape != null) Keep(id);
        Rlgl.EnableFramebuffer(id);

        static void Keep(uint id) => Tape!.Keep(() => Rlgl.EnableFramebuffer(id));
    }

    public static void ActiveTextureSlot(int slot)
    {
        if (Tape != null) Keep(slot);
        Rlgl.ActiveTextureSlot(slot);

        static void Keep(int slot) => Tape!.Keep(() => Rlgl.ActiveTextureSlot(slot));
    }

    public static void TextureParameters(uint id, int name, int value)
    {
        if (Tape != null) Keep(id, name, value);
        Rlgl.TextureParameters(id, name, value);

        static void Keep(uint id, int name, int value) => Tape!.Keep(() => Rlgl.TextureParameters(id, name, value));
    }

    public static void Viewport(int x, int y, int width, int height)
    {
        if (Tape != null) Keep(x, y, width, height);
        Rlgl.Viewport(x, y, width, height);

        static void Keep(int x, int y, int width, int height) => Tape!.Keep(() => Rlgl.Viewport(x, y, width, height));
    }

    public static void ClearColor(byte r, byte g, byte b, byte a)
    {
        if (Tape != null) Keep(r, g, b, a);
        Rlgl.ClearColor(r, g, b, a);

        static void Keep(byte r, byte g, byte b, byte a) => Tape!.Keep(() => Rlgl.ClearColor(r, g, b, a));
    }

    public static void ColorMask(bool r, bool g, bool b, bool a)
    {
        if (Tape != null) Keep(r, g, b, a);
        Rlgl.ColorMask(r, g, b, a);

        static void Keep(bool r, bool g, bool b, bool a) => Tape!.Keep(() => Rlgl.ColorMask(r, g, b, a));
    }

    public static void SetBlendMode(BlendMode mode)
    {
        if (Tape != null) Keep(mode);
        Rlgl.SetBlendMode(mode);

        static void Keep(BlendMode mode) => Tape!.Keep(() => Rlgl.SetBlendMode(mode));
    }

    public static void SetBlendFactors(int source, int target, int equation)
    {
        if (Tape != null) Keep(source, target, equation);
        Rlgl.SetBlendFactors(source, target, equation);

        static void Keep(int source, int target, int equation) => Tape!.Keep(() => Rlgl.SetBlendFactors(source, target, equation));
    }

    public static void SetUniformMatrix(int place, Matrix4x4 value)
    {
        if (Tape != null) Keep(place, value);
        Rlgl.SetUniformMatrix(place, value);

        static void Keep(int place, Matrix4x4 value) => Tape!.Keep(() => Rlgl.SetUniformMatrix(place, value));
    }

    public static void SetUniform(int place, void* value, int type, int count)
    {
        if (Tape != null) Keep(place, value, type, count);
        Rlgl.SetUniform(place, value, type, count);

        static void Keep(int place, void* value, int type, int count)
        {
            int size = type <= (int)ShaderUniformDataType.Vec4 ? 4 * (type + 1) : 4;
            var kept = new ReadOnlySpan<byte>(value, count * size).ToArray();
            Tape!.Keep(() =>
            {
                fixed (byte* first = kept) Rlgl.SetUniform(place, first, type, count);
            });
        }
    }

    /// <param name="from">In indices.</param>
    public static void DrawVertexArrayElements(int from, int count)
    {
        if (Tape != null) Keep(from, count);
        Rlgl.DrawVertexArrayElements(from, count, null);

        static void Keep(int from, int count) => Tape!.Keep(() => Rlgl.DrawVertexArrayElements(from, count, null));
    }

    public static void UpdateVertexBuffer(uint id, void* data, int size)
    {
        if (Tape != null) Keep(id, data, size);
        Rlgl.UpdateVertexBuffer(id, data, size, 0);

        static void Keep(uint id, void* data, int size)
        {
            var kept = new ReadOnlySpan<byte>(data, size).ToArray();
            Tape!.Keep(() =>
            {
                fixed (byte* first = kept) Rlgl.UpdateVertexBuffer(id, first, size, 0);
            });
        }
    }

    public static void UpdateVertexBufferElements(uint id, void* data, int size)
    {
        if (Tape != null) Keep(id, data, size);
        Rlgl.UpdateVertexBufferElements(id, data, size, 0);

        static void Keep(uint id, void* data, int size)
        {
            var kept = new ReadOnlySpan<byte>(data, size).ToArray();
            Tape!.Keep(() =>
            {
                fixed (byte* first = kept) Rlgl.UpdateVertexBufferElements(id, first, size, 0);
            });
        }
    }

    static delegate* unmanaged<uint, void> Find(string name) => (delegate* unmanaged<uint, void>)NativeLibrary.GetExport(_library, name);
}
