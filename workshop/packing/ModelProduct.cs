using Engine;

namespace Workshop;

/// <summary>Models as entries of the pack.</summary>
static class ModelProduct
{
    // A tiny model as the engine writes it: when the engine changes the format, all models are made again.
    static readonly byte[] format = Write(new("", new([new("root", -1, new(1, 2, 3))]), [new([new()
    {
        Position = new(4, 5, 6), NormalX = 7, NormalY = 8, NormalZ = 9, Shine = 10, Red = 11, Green = 12, Blue = 13, Glow = 14,
        Bone0 = 15, Bone1 = 16, Bone2 = 17, Bone3 = 18, Weight0 = 19, Weight1 = 20, Weight2 = 21, Weight3 = 22,
    }], [23, 24, 25], 26)]));

    public static Product Of(Sculpt sculpt)
    {
        var sculptor = sculpt.Describe();
        return new("models/" + sculpt.Name, Recipe.Of(format, sculpt.Cell, sculpt.Triangles, sculptor), () => Write(ModelMaker.Make(sculpt, sculptor)));
    }

    static byte[] Write(Model model)
    {
        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        model.Write(writer);
        return bytes.ToArray();
    }
}
