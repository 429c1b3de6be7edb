/*
 * Turns the descriptions in one assembly into the list of products that Packer has made and
 * packed. Of first collects the descriptions on the calling thread, then reads each kind on a task
 * of its own, where the helpers work out entry names and recipes. The making waits in a function
 * of each product, which Workbench calls only when it has no file under the product's key. Sheets,
 * charts and steps name other products as parts, and get their bytes in the same order.
 */
using System.Reflection;
using System.Security.Cryptography;
using Engine;

namespace Workshop;

/// <summary>All that is to be made from what an assembly describes.</summary>
static class Products
{
    public static List<Product> Of(Assembly content)
    {
        // All are found before any is looked into, because static fields that ask each other must be filled by one thread.
        var (portraits, charts, sculpts, patterns) = (All<Portrait>(), All<Chart>(), All<Sculpt>(), All<Pattern>());
        var (lands, rocks, sounds, movers) = (All<Land>(), All<LandRocks>(), All<SoundRecipe>(), Movers.Of(content).ToArray());
        // These sequences are lazy: nothing in them runs until the tasks below go through them.
        IEnumerable<Product>[] kinds =
        [
            Pictures(Descriptions.PackOf(content), portraits, charts),
            sculpts.AsParallel().AsOrdered().Select(Of),
            lands.SelectMany(land => LandMaker.Of(land).AsParallel().AsOrdered().Select(tile => OfTile(tile.Name, tile.Recipe, tile.Make))),
            rocks.SelectMany(LandRocksMaker.Of).Select(tile => OfTile(tile.Name, tile.Recipe, tile.Make)),
            movers.Select(mover => Steps(mover.Key, [.. mover.DistinctBy(static clip => clip.Mark)], Descriptions.PackOf(content))),
            patterns.Select(Of),
            sounds.Select(sound => new Product("sounds/" + sound.Name, Maker.OfSounds + sound.Description, sound.Render)),
        ];
        var reading = Array.ConvertAll(kinds, kind => Task.Factory.StartNew(kind.ToArray, TaskCreationOptions.LongRunning));
        // Results are taken in the order of the kinds, whichever is ready first, because Packer
        // compares its list line by line and would pack again if entries changed places. GetResult
        // throws a task's own exception, not one wrapped in an AggregateException.
        return [.. reading.SelectMany(kind => kind.GetAwaiter().GetResult())];

        T[] All<T>() where T : class => [.. Descriptions.Find<T>(content)];
    }

    static Product Of(Sculpt sculpt)
    {
        // Described once, so that the recipe and the making use the same sculptor.
        var sculptor = sculpt.Describe();
        return new("models/" + sculpt.Name, Recipe.Of(Maker.OfModels, format, sculpt.Cell, sculpt.Triangles, sculptor), () => Write(ModelMaker.Make(sculpt, sculptor).Write));
    }

    // Another world may teach somebody more.
    static Product Steps(Sculpt figure, Clip[] clips, string pack) =>
        new($"steps/{figure.Name}/{pack}", Recipe.Of(Maker.OfSteps, Array.ConvertAll(clips, static clip => clip.Mark)),
            model => Write(to => StepBook.Write(Model.Read(new(new MemoryStream(model[0]))).Skeleton!, clips, to)), Of(figure));

    static IEnumerable<Product> Pictures(string pack, Portrait[] portraits, Chart[] charts)
    {
        SheetLayout[] sheets = [.. Sheets.Of(portraits, pack)];
        Sprite[] sprites = [.. sheets.SelectMany(s => s.Sprites), .. charts.Select(ChartMaker.SpriteOf)];
        yield return new(Sprites.Tables + pack, Recipe.Of(sprites), () => Write(to => Sprites.Write(to, sprites)));
        // Workbench.Key takes in the keys of the parts, so a changed portrait makes its sheet
        // again even if sprites and width stay the same.
        foreach (var sheet in sheets)
            yield return new("sheets/" + sheet.Sheet, Recipe.Of(sheet.Sprites, Sheets.WidthOf(sheet)),
                painted => Write(Sheets.Assemble(sheet, painted).Write), [.. sheet.Portraits.Select(Of)]);
        foreach (var chart in charts)
        {
            var maker = new ChartMaker(chart);
            yield return new("sheets/" + chart.Name, maker.Recipe, painted => Write(maker.Make(painted).Write), [.. maker.Stamps.Select(Of)]);
        }
    }

    static Product Of(Portrait portrait)
    {
        var sculptor = portrait.Describe();
        return new(portrait.Name, Recipe.Of(Maker.OfPictures, portrait, sculptor), () => Painter.Paint(portrait, sculptor).Pixels);
    }

    // Only its pixels tell whether a pattern has changed.
    static Product Of(Pattern pattern)
    {
        // Painted even if nothing changed: the colours come from a delegate, and Recipe writes
        // every delegate as the same dash, so a new formula wouldn't show there.
        var pixels = pattern.Paint();
        return new("textures/" + pattern.Name, Convert.ToHexString(SHA256.HashData(pixels)), () => pixels);
    }

    static Product OfTile(string name, string recipe, Func<Model> make) => new("models/" + name, Recipe.Of(Maker.OfLands, format, recipe), () => Write(make().Write));

    // A tiny model as the engine writes it: when the engine changes the format, all models are made again.
    static readonly byte[] format = Write(new Model("", new([new("root", -1, new(1, 2, 3))]), [new([new()
    {
        // Each number is different, so fields that change places in the format change these bytes
        // too.
        Position = new(4, 5, 6), NormalX = 7, NormalY = 8, NormalZ = 9, Shine = 10, Red = 11, Green = 12, Blue = 13, Glow = 14,
        Bone0 = 15, Bone1 = 16, Bone2 = 17, Bone3 = 18, Weight0 = 19, Weight1 = 20, Weight2 = 21, Weight3 = 22,
    }], [23, 24, 25], 26)]).Write);

    static byte[] Write(Action<BinaryWriter> write)
    {
        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        write(writer);
        // BinaryWriter hands everything straight to the stream, so nothing is missing here
        // although it wasn't flushed.
        return bytes.ToArray();
    }
}
