namespace Workshop;

/// <summary>Something that the build makes: an entry of the pack, what it is made from, and how.</summary>
/// <param name="Recipe">A text that differs whenever the result would. It decides what is made again.</param>
/// <param name="Parts">What has to be made before, and is given to it.</param>
sealed record Product(string Entry, string Recipe, Func<byte[][], byte[]> Make, params Product[] Parts)
{
    public Product(string entry, string recipe, Func<byte[]> make) : this(entry, recipe, _ => make()) { }
}
