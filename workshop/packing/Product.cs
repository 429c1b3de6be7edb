namespace Workshop;

/// <summary>Something that the build makes: an entry of the pack, what it is made from, and how.</summary>
/// <param name="Recipe">A text that differs whenever the result would. It decides what is made again.</param>
sealed record Product(string Entry, string Recipe, Func<byte[]> Make);
