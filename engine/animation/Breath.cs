namespace Engine;

/// <summary>What is added to every pose, so that nobody stands still.</summary>
static class Breath
{
    // Bones that a figure lacks don't matter, so this serves people, beasts and doors. Arms turn back by as much as the
    // chest leans, or a wolf's paws would slide.
    public static readonly Clip Calm = new("Breath", 3.6f, loops: true)
    {
        new Key(0) { Floats = true, ["spine"] = new(0.6f, 0, 0), ["chest"] = new(0.8f, 0, 0), ["head"] = new(-0.8f, 0, 0),
            ["armL"] = new(-1.4f, 0, 0), ["armR"] = new(-1.4f, 0, 0) },
        new Key(1.5f) { Floats = true, ["spine"] = new(-0.7f, 0, 0), ["chest"] = new(-2.2f, 0, 0), ["head"] = new(1.9f, 0, 0.5f),
            ["armL"] = new(2.9f, 0, -1.4f), ["armR"] = new(2.9f, 0, 1.4f) },
    };

    public static Pose Read(Skeleton skeleton, float part, float depth)
    {
        skeleton.Bake(Calm).Read(part, skeleton.Spare);
        if (depth != 1) skeleton.Spare.Deepen(depth);
        return skeleton.Spare;
    }
}
