using System.Reflection;

namespace Workshop;

/// <summary>All that is to be made from what an assembly describes.</summary>
static class Catalogue
{
    public static List<Product> Of(Assembly content)
    {
        var sculpts = Descriptions.Find<Sculpt>(content).AsParallel().AsOrdered().Select(ModelProduct.Of);
        var sounds = Descriptions.Find<SoundRecipe>(content).Select(s => new Product("sounds/" + s.Name, s.Description, s.Render));
        return [.. sculpts, .. sounds];
    }
}
