using Engine;
using Wyrmbinder;

namespace Tests;

public class FightTextTests : HudTest
{
    [Theory]
    [InlineData("en")]
    [InlineData("es")]
    [InlineData("it")]
    [InlineData("fr")]
    [InlineData("de")]
    [InlineData("zh_Hans")]
    [InlineData("zh_Hant")]
    public void EverythingCanBeReadInEveryLanguage(string locale)
    {
        Begin();
        Fight.SetHUDVisibility(true);
        var combos = Fight.combosUISystem!;
        combos.MaxCombo();
        combos.BonusObj!.SetActive(true);
        Check(combos.tfHitLabel, "hit");
        Check(combos.tfMaxComboLabel, "max_hit");
        Check(combos.tfBonusLabel, "critical_hit");
        Check(combos.tfGreenText, "hp_short");
        Check(combos.tfBrownText, "xp_short");

        Pages.PushPopup("SaveMePopup");
        var save = SaveMe.Get<UISaveMePopup>()!;
        Check(save.tfTitle, "defeat");
        Check(save.tfDescription, "keep_fighting");
        Check(save.tfSkip, "retreat");
        Check(save.tfContinue, "yes");
        Check(save.tfYouLost, "you_lost");

        Pages.PushPopup("FightBoostPopup");
        Frames(30);
        var blessings = Blessings.Get<UIFightBoostPopup>()!;
        Check(blessings.tfTitle, "fight_boost_popup_title");
        foreach (var key in (string[])["boost_sword", "boost_shield", "boost_armor"]) Check(blessings.boostsElements[0].tfDescription, key);

        void Check(UITextField? written, string key)
        {
            var text = LocalizationsManager.GetLocaleStringWithLocale(locale, key);
            Assert.NotEqual(key, text);
            var field = written!;
            field.Show(text);
            var (area, letters) = (field.GetTextBounds(), field.Owner.Child("_text")!.Get<TextView>()!);
            Assert.True(area.Width <= field.width + 0.01f && area.Height <= field.height + 0.01f, $"\"{text}\" leaves its box.");
            Assert.True(letters.Size > 0.7f * field.size * field.scaling / 100, $"\"{text}\" is too small to read.");
        }
    }
}
