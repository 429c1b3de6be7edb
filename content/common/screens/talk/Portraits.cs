using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.Dialog;
using static Wyrmbinder.Dialog.DialogMoodTypes;
using static Wyrmbinder.Dialog.DialogPortraitTypes;

namespace Content;

/// <summary>The faces of all who speak, in all their moods.</summary>
public static class Portraits
{
    public static readonly Portrait[] All =
    [
        .. Moods(YSOLDE, Ysolde.Bust, Ysolde.Features, middle: 1.43f, height: 0.66f),
        .. Moods(JORY, Jory.Bust, Jory.Features, middle: 1.49f, height: 0.68f),
        .. Moods(CORWEN, Corwen.Bust, Corwen.Features, middle: 1.5f, height: 0.7f),
        .. Moods(ORVIN, Orvin.Bust, Orvin.Features, middle: 1.61f, height: 0.92f),
        .. Moods(TOBRIC, Tobric.Bust, Tobric.Features, middle: 1.53f, height: 0.76f),
        .. Moods(GARROW, Garrow.Bust, Garrow.Features, middle: 1.5f, height: 0.72f),
    ];

    public static Portrait Of(DialogPortraitTypes speaker, DialogMoodTypes mood) => All.First(portrait => portrait.Name == NameOf(speaker, mood));

    static string NameOf(DialogPortraitTypes speaker, DialogMoodTypes mood) => $"{speaker}-{mood}".ToLowerInvariant();

    // A sheet for each, so that a world loads only those who speak in it.
    static IEnumerable<Portrait> Moods(DialogPortraitTypes speaker, Action<Sculptor, DialogMoodTypes?> bust, Features features, float middle, float height) =>
        Enum.GetValues<DialogMoodTypes>().Select(mood => new Portrait(NameOf(speaker, mood), s =>
        {
            bust(s, mood);
            features.ShowSign(s, mood);
            var (pitch, yaw, roll) = Bearing(mood);
            s.AtEase("head", pitch, yaw, roll);
        })
        {
            Middle = new Vector3(0, middle, 0.03f), Height = height, Yaw = -16, Pitch = 2, IsInRing = true,
            Pixels = (320, 320), ShownAt = 290 * height, Sheet = new($"portraits-{DialogsManager.NameOf(speaker)}".ToLowerInvariant()),
        });

    static (float Pitch, float Yaw, float Roll) Bearing(DialogMoodTypes mood) => mood switch
    {
        HAPPY => (-3, 0, 6),
        VERY_HAPPY => (-9, 0, -6),
        SAD => (9, 4, -7),
        WORRIED => (-2, 9, 3),
        ANGRY => (7, -3, 0),
        _ => (0, 0, 0),
    };
}
