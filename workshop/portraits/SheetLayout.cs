using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>Finds a place on a sheet for each portrait. A sheet that overflows goes on in another one.</summary>
sealed class SheetLayout
{
    const int Width = 2048, Height = 2048;
    // Smaller copies of a sheet mix neighbours that lie closer.
    const int Gap = 4;

    readonly List<(Portrait Portrait, int Left, int Top)> places = [];
    int bottom;

    SheetLayout(Sheet sheet) => Sheet = sheet;

    public Sheet Sheet { get; }
    public IEnumerable<Portrait> Portraits => places.Select(p => p.Portrait);

    /// <param name="prefix">What keeps the names of these sheets apart from those of other packs.</param>
    public static IEnumerable<SheetLayout> Of(IEnumerable<Portrait> portraits, string prefix = "")
    {
        foreach (var group in portraits.GroupBy(p => prefix + p.Sheet.Name))
        {
            var (layout, sheets, left, top) = (new SheetLayout(new(group.Key)), 1, Gap, Gap);
            foreach (var portrait in group.OrderByDescending(p => p.Pixels.Height))
            {
                // Largest first, so that a row is as high as its first picture.
                if (left + portrait.Pixels.Width + Gap > Width) (left, top) = (Gap, layout.bottom);
                if (top + portrait.Pixels.Height + Gap > Height)
                {
                    yield return layout;
                    (layout, left, top) = (new(new($"{group.Key}-{++sheets}")), Gap, Gap);
                }
                layout.places.Add((portrait, left, top));
                layout.bottom = Math.Max(layout.bottom, top + portrait.Pixels.Height + Gap);
                left += portrait.Pixels.Width + Gap;
            }
            yield return layout;
        }
    }

    public IEnumerable<Sprite> Sprites =>
        from place in places
        let size = place.Portrait.Pixels
        select new Sprite(place.Portrait.Name, Sheet, new(place.Left, bottom - place.Top - size.Height, size.Width, size.Height),
            new Vector2(size.Width, size.Height) / 2, 100 * size.Height / place.Portrait.ShownAt);

    /// <summary>Puts the painted pixels of all portraits together.</summary>
    public Picture Assemble(IEnumerable<byte[]> painted)
    {
        var sheet = new Picture(Width, bottom, new byte[Width * bottom * 4]);
        foreach (var ((portrait, left, top), pixels) in places.Zip(painted))
        {
            var length = portrait.Pixels.Width * 4;
            for (var row = 0; row < portrait.Pixels.Height; row++)
                pixels.AsSpan(row * length, length).CopyTo(sheet.Pixels.AsSpan(((top + row) * Width + left) * 4));
        }
        return sheet;
    }
}
