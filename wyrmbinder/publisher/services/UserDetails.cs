/*
 * Turns the portal's JSON for a user into typed values that can't be set afterwards. The
 * constructor reads everything at once, ToDictionary gives it back under the portal's names, and
 * UserDetailsEventArgs carries the result, or null when nobody is logged in.
 */
using System.Text.Json.Nodes;
using Engine;

namespace Wyrmbinder.Publisher;

/// <summary>The player who is logged in at the portal.</summary>
public sealed class UserDetails
{
    public UserDetails(JsonObject user)
    {
        Log.Info("-> id - Type: " + user.Required("id")?.GetValueKind());
        Id = user.Required("id").Count;
        // Takes "sessionid" if the object has it, and "sid" otherwise; ToDictionary calls it
        // "sessionid" in both cases.
        SessionId = (string?)user.Required(user.ContainsKey("sessionid") ? "sessionid" : "sid");
        // The cast gives null for a JSON null, but throws if the value is a number or an object.
        Email = (string?)user.Required("email");
        Nickname = (string?)user.Required("nickname");
        Location = (string?)user.Required("location");
        // A float holds whole numbers exactly only up to 16777216, so 16777217 would become
        // 16777216.
        WorldRank = (float)user.Required("worldRank").Number;
        StarRank = (float)user.Required("starRank").Number;
        Challenges = user.Required("challenges").Count;
        Friends = user.Required("friends").Count;
        PlayerPageURL = (string?)user.Required("playerPageURL");
        PlayerAvatarURL = (string?)user.Required("playerAvatarURL");
        UserLevel = user.Required("userLevel").Whole;
        Avatar = user["avatar"].Truth;
        // Has to come after the line above, because the code wins where both are given: avatar
        // true with avatarCode 0 ends as false.
        if (user.TryGetPropertyValue("avatarCode", out var code)) Avatar = code.Number != 0;
    }

    public uint Id { get; }
    public string? SessionId { get; }
    public string? Email { get; }
    public string? Nickname { get; }
    public string? Location { get; }
    public float WorldRank { get; }
    public float StarRank { get; }
    public uint Challenges { get; }
    public uint Friends { get; }
    public string? PlayerPageURL { get; }
    public string? PlayerAvatarURL { get; }
    public int UserLevel { get; }
    public bool Avatar { get; }

    /// <summary>
    /// Builds a new dictionary each time, so a caller may change it without touching this object.
    /// Numbers keep their own types, such as uint for the id.
    /// </summary>
    public OrderedDictionary<string, object?> ToDictionary() => new()
    {
        ["id"] = Id,
        ["sessionid"] = SessionId,
        ["email"] = Email,
        ["nickname"] = Nickname,
        ["location"] = Location,
        ["avatar"] = Avatar,
        ["worldRank"] = WorldRank,
        ["starRank"] = StarRank,
        ["challenges"] = Challenges,
        ["friends"] = Friends,
        ["playerPageURL"] = PlayerPageURL,
        ["playerAvatarURL"] = PlayerAvatarURL,
        ["userLevel"] = UserLevel,
    };
}

/// <summary>Who is logged in, if anybody is.</summary>
public sealed record UserDetailsEventArgs(UserDetails? UserDetails)
{
    public bool UserLoggedIn => UserDetails != null;
}
