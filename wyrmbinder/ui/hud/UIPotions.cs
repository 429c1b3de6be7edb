using Engine;

namespace Wyrmbinder;

/// <summary>Shows how many potions the hero has.</summary>
public sealed class UIPotions : Component
{
    public UIBitmapTextField? tfPotionsNum;

    protected override void WhenEnabled() => UpdatePotions();

    public void UpdatePotions()
    {
        if (tfPotionsNum != null) tfPotionsNum.text = $"{GameData.Potions}";
    }
}
