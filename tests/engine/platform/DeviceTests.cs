/*
 * Checks which locale Device.LocaleFrom picks from language settings, and which addresses Web.Open
 * passes on to the host.
 */
using Engine;

namespace Tests;

public class DeviceTests : GameTest
{
    /// <summary>
    /// For Chinese a script after "#" decides before the region does; a language without a locale
    /// falls back to "en".
    /// </summary>
    [Theory]
    [InlineData("de_AT.UTF-8", "de")]
    [InlineData("it", "it")]
    [InlineData("pt_BR.UTF-8", "en")]
    [InlineData("zh_CN.UTF-8", "zh_Hans")]
    [InlineData("zh_TW.UTF-8", "zh_Hant")]
    [InlineData("zh_HK_#Hans-u-nu-latn", "zh_Hans")]
    [InlineData("zh_CN_#Hant", "zh_Hant")]
    [InlineData("C", "en")]
    [InlineData("", "en")]
    public void SpeaksTheLanguageOfTheDesktop(string setting, string locale)
    {
        Assert.Equal(locale, Device.LocaleFrom(name => name == "LANG" ? setting : ""));
        // LC_ALL wins over LANG, whatever LANG says.
        Assert.Equal("fr", Device.LocaleFrom(name => name == "LC_ALL" ? "fr_FR" : setting));
        // The system's own answer wins over every variable.
        Assert.Equal("zh_Hans", Device.LocaleFrom(_ => setting, ofSystem: "zh-Hans-HK"));
    }

    [Theory]
    [InlineData("https://example.org/?a=1&b=$(ls)", true)]
    [InlineData("mailto:someone@example.org?subject=Hello", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("--help", false)]
    public void OpensOnlyWebAndMail(string address, bool opens)
    {
        Web.Open(address);
        Assert.Equal(opens ? 1 : 0, Host.OpenedAddresses.Count);
    }
}
