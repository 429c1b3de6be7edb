namespace Wyrmbinder;

/// <summary>
/// Shows what the player owns: a status bar, the world map, the battle page. Whatever is on the screen hears of every change;
/// all else looks at the amounts when it is opened.
/// </summary>
public interface IPurseDisplay
{
    /// <param name="won">Worth a show of its own. Below 0, that much was taken; 0 only asks for the present amount.</param>
    void ShowGold(int won);
    /// <inheritdoc cref="ShowGold"/>
    void ShowGems(int won);
    /// <inheritdoc cref="ShowGold"/>
    void ShowPotions(int won);
    void ShowExp();
}
