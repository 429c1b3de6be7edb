namespace Wyrmbinder;

/// <summary>The buttons of the world page make way for a popup. Over any other page there is nothing to do.</summary>
static class WorldButtons
{
    public static void Hide() => UIWorldHUD.Shown?.SetHUDButtonsVisibility(false);

    public static void Restore()
    {
        UIWorldHUD.Shown?.SetHUDButtonsVisibility(true);
        UIWorldHUD.Shown?.RefreshInput();
    }
}
