using System.Runtime.InteropServices;
using Engine;

namespace Wyrmbinder;

/// <summary>Lets the player write to those who have published the game.</summary>
public static class CustomerService
{
    /// <summary>Without one, nobody is offered to write to.</summary>
    public static string Address => Outside.Current.Settings.SupportMail;

    /// <summary>Opens a letter in the mail program that already says what machine this is.</summary>
    public static void CSEmail()
    {
        if (Address == "") return;
        var body = "Please Enter your message here\n\n\n\n________\n\nPlease Do Not Modify This\n\n"
            + $"Model: {Device.Current.Processor}\n\nOS: {RuntimeInformation.OSDescription}\n\n________";
        Web.Open($"mailto:{Address}?subject={MyEscapeURL("FEEDBACK/SUGGESTION")}&body={MyEscapeURL(body)}");
    }

    static string MyEscapeURL(string text) => Uri.EscapeDataString(text);
}
