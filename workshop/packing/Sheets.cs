using Engine;

namespace Workshop;

/// <summary>Small pictures share their sheets. A large one has its own, so that it takes memory only while it is seen.</summary>
static class Sheets
{
    const int Large = 128 * 128;

    public static IEnumerable<SheetLayout> Of(Portrait[] portraits, string pack) =>
        SheetLayout.Of(portraits.Where(portrait => !IsLarge(portrait)), pack + "/")
            .Concat(portraits.Where(IsLarge).SelectMany(portrait => SheetLayout.Of([portrait], $"{pack}/{portrait.Name} of ")));

    /// <summary>How far to the right its pictures reach, with as much margin as they have on the left.</summary>
    public static int WidthOf(SheetLayout sheet) => (int)(sheet.Sprites.Max(sprite => sprite.Area.Right) + sheet.Sprites.Min(sprite => sprite.Area.X));

    public static Picture Assemble(SheetLayout sheet, byte[][] painted)
    {
        var (whole, width) = (sheet.Assemble(painted), WidthOf(sheet));
        var pixels = new byte[width * whole.Height * 4];
        for (var row = 0; row < whole.Height; row++) Array.Copy(whole.Pixels, row * whole.Width * 4, pixels, row * width * 4, width * 4);
        return new(width, whole.Height, pixels);
    }

    static bool IsLarge(Portrait portrait) => portrait.Pixels.Width * portrait.Pixels.Height > Large;
}
