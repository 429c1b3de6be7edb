using System.Text.Json.Nodes;

namespace Wyrmbinder.Publisher;

/// <summary>A row of the portal's table.</summary>
public sealed class Highscore(JsonObject row)
{
    public string Location { get; } = row["location"].TextForm;
    public string PlayerAvatarURL { get; } = row["player_avatar_url"].TextForm;
    public string PlayerPageURL { get; } = row["player_page_url"].TextForm;
    public uint Position { get; } = row["position"].Count;
    public float Rank { get; } = (float)row["rank"].Number;
    public bool Registered { get; } = !row.ContainsKey("registered") || row["registered"].Truth;
    public int Score { get; } = row["score"].Whole;
    public uint UserId { get; } = row["user_id"].Count;
    public string Username { get; } = row["username"].TextForm;
}

/// <summary>The table, in the order and under the names that the portal gave.</summary>
public sealed record HighscoresEventArgs(OrderedDictionary<string, Highscore> Highscores);
