using Engine;

namespace Wyrmbinder;

// The game does not ask the network who the player's friends are, so it knows none and no callback ever comes.
public sealed partial class Wyrmbinder_FacebookManager
{
    public bool UserIsFriend(string userId) => false;
    public Sprite? GetUsersPicture(string facebookId) => null;
    public void GetFriends() { }
    public void DownloadPictures(IReadOnlyList<string> ids, Action callback) { }
    public void RequestInvitableFriends(Action<IReadOnlyList<FacebookInvitableFriend>> callback) { }
    public void InviteFriend(FacebookInvitableFriend friend, Action<bool, string, string> callback) { }
}

/// <summary>Somebody who could be invited to play.</summary>
public sealed record FacebookInvitableFriend(string Id, string Name, string PictureUrl)
{
    public Sprite? Picture { get; set; }
}
