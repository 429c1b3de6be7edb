/*
 * Starts each registered world in turn, gathers the names under which it saves, and fails if a
 * name comes up twice, be it in two worlds or within one.
 */
using Content;
using Engine;

namespace Tests;

public class SavedNameTests
{
    [Fact]
    public void NoTwoWorldsSaveSomethingUnderOneName()
    {
        var saved = new List<(string World, string Name)>();
        foreach (var world in ((string[])["Frisel", "Kelmar", "Skae"]).Where(Worlds.All.ContainsKey))
        {
            using var game = PlayedGame.Start(world, inWindow: false);
            saved.AddRange(StoryCheck.SavedNames().Select(name => (world, name)));
        }
        // If no world is registered, the list stays empty and the next check would pass without
        // having looked at anything.
        Assert.NotEmpty(saved);
        Assert.Empty(saved.GroupBy(static thing => thing.Name).Where(static same => same.Count() > 1).Select(static same => string.Join(" and ", same)));
    }
}
