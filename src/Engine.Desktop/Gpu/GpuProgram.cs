using Raylib_cs;

namespace Desktop;

/// <summary>A shader pair from this assembly's Shaders folder. Uniforms are set by name and those a shader lacks are skipped.</summary>
public sealed unsafe class GpuProgram : IDisposable
{
    readonly uint _id;
    readonly Dictionary<string, int> _places = [];
    int _textures;

    /// <param name="variant">Defined in both shaders: what most things do without is compiled apart.</param>
    public GpuProgram(string name, Quality quality, string? variant = null) : this(name, name, quality, variant) { }

    public GpuProgram(string vertex, string fragment, Quality quality, string? variant = null)
    {
        _id = Raylib.LoadShaderFromMemory(Source(vertex + ".vert", quality, variant), Source(fragment + ".frag", quality, variant)).Id;
        if (_id == Rlgl.GetShaderIdDefault()) throw new InvalidOperationException($"The shader {vertex}/{fragment} does not compile.");
    }

    public void Dispose() => Rlgl.UnloadShaderProgram(_id);

    public void Use()
    {
        Gl.EnableShader(_id);
        _textures = 0;
    }

    public void Set(string name, float value) => Set(name, &value, ShaderUniformDataType.Float);
    public void Set(string name, int value) => Set(name, &value, ShaderUniformDataType.Int);
    public void Set(string name, Vector2 value) => Set(name, &value, ShaderUniformDataType.Vec2);
    public void Set(string name, Vector3 value) => Set(name, &value, ShaderUniformDataType.Vec3);

    /// <summary>Light is added up, so colours go in as amounts of light.</summary>
    public void Set(string name, Color value) => Set(name, new Vector3(value.R * value.R, value.G * value.G, value.B * value.B));

    public void Set(string name, Vector4[] values)
    {
        fixed (Vector4* first = values) Set(name, first, ShaderUniformDataType.Vec4, values.Length);
    }

    public void Set(string name, Matrix4x4 value)
    {
        if (Place(name) is >= 0 and var place) Gl.SetUniformMatrix(place, Matrix4x4.Transpose(value));
    }

    public void SetTexture(string name, uint texture)
    {
        if (Place(name) < 0) return;
        int slot = _textures++;
        Gl.ActiveTextureSlot(slot);
        Gl.EnableTexture(texture);
        Set(name, slot);
    }

    void Set(string name, void* value, ShaderUniformDataType type, int count = 1)
    {
        if (Place(name) is >= 0 and var place) Gl.SetUniform(place, value, (int)type, count);
    }

    int Place(string name)
    {
        if (!_places.TryGetValue(name, out int place))
            using (var text = name.ToAnsiBuffer()) _places[name] = place = Rlgl.GetLocationUniform(_id, text.AsPointer());
        return place;
    }

    static string Source(string file, Quality quality, string? variant) =>
        $"#version 330\n{(quality >= Quality.High ? "#extension GL_ARB_texture_gather : enable\n#define HIGH\n" : "")}{(quality == Quality.Photo ? "#define PHOTO\n" : "")}{(variant != null ? $"#define {variant}\n" : "")}{Text(file)}";

    static string Text(string file)
    {
        using var reader = new StreamReader(typeof(GpuProgram).Assembly.GetManifestResourceStream(file) ?? throw new FileNotFoundException(file));
        return string.Join('\n', reader.ReadToEnd().Split('\n').Select(line => line.StartsWith("#include ") ? Text(line[9..].Trim()) : line));
    }
}
