/*
 * Sorts sounds into eight kinds by their recipe, their name and the type that describes them. The
 * constructor files every recipe it finds, a later one replacing an earlier one of the same name;
 * after that Of only looks names up, and unknown ones count as others.
 */
using System.Reflection;

namespace Workshop;

/// <summary>Tells what kind of sound a name stands for, so that a recording can be weighed by kinds. Where a sound is described tells most.</summary>
sealed class SoundKinds
{
    public const string Music = "music", Air = "air", Steps = "steps", Blows = "blows", Cries = "cries", Warnings = "warnings", Movements = "movements", Others = "others";

    static readonly string[] endingsOfCries = ["Cries", "Voice", "Whines", "Pants"], homesOfBlows = ["FightSounds", "BodySounds", "BeastBlows", "PowerSounds"];

    readonly Dictionary<string, string> kinds = [];

    public SoundKinds(IEnumerable<Assembly> content)
    {
        foreach (var type in content.SelectMany(static assembly => assembly.GetTypes()))
            foreach (var sound in Descriptions.In<SoundRecipe>(type)) kinds[sound.Name] = KindOf(sound, type.Name);
    }

    public string Of(string name) => kinds.GetValueOrDefault(name, Others);

    /// <summary>
    /// The first match wins: a looping sound that is no tune is air even if its name starts with
    /// "warning", and a "swish" is a movement only if its home is among homesOfBlows.
    /// </summary>
    static string KindOf(SoundRecipe sound, string home) =>
        sound is Tune { Loops: true } ? Music
        : sound.Loops ? Air
        : sound.Name.StartsWith("warning", StringComparison.Ordinal) ? Warnings
        : sound.Name.Contains("step") ? Steps
        : endingsOfCries.Any(home.EndsWith) || sound.Name.Contains("growl") ? Cries
        : !homesOfBlows.Contains(home) ? Others
        : ((string[])["swish", "throw", "dodge", "movement"]).Any(sound.Name.Contains) ? Movements
        : Blows;
}
