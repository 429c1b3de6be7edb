using Engine;

namespace Wyrmbinder;

/// <summary>Who has walked into something: a figure is known by the name of its object.</summary>
static class Visitor
{
    extension(SceneObject who)
    {
        public bool IsHero => who.Name.Contains("Player");

        /// <summary>The player steers it: the companion while she is played, otherwise the hero.</summary>
        public bool IsSteered => WorldGame.IsCompanionPlayed ? who.Name.Contains("Ysolde") : who.IsHero;
    }
}
