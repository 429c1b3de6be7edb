using System.Text;

namespace Engine;

/// <summary>Something that is fetched from the web while the game goes on. Dispose it to give up.</summary>
public sealed class Download : IDisposable
{
    const int LargestBody = 64 << 20;

    static readonly Lazy<HttpClient> client = new(() => new(new SocketsHttpHandler { UseCookies = false })
    {
        Timeout = Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = LargestBody,
    });

    readonly CancellationTokenSource giveUp = new();
    volatile bool isDone;

    public bool IsDone => isDone;

    /// <summary>What went wrong, or nothing after a success. An answer of 400 or more went wrong too, but has a body.</summary>
    public string Error { get; private set; } = "";

    /// <summary>The number a server answers with, such as 200 or 404; 0 if none answered.</summary>
    public int Status { get; private set; }
    public byte[] Body { get; private set; } = [];
    public string Text => Encoding.UTF8.GetString(Body);

    Download() { }

    /// <summary>One that is done already.</summary>
    public static Download Answered(int status, byte[] body) =>
        new() { Status = status, Body = body, Error = status >= 400 ? $"The server answered {status}." : "", isDone = true };

    public static Download Failed(string error) => new() { Error = error, isDone = true };

    internal static Download Start(string address, float timeLimit)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https"))
            return Failed($"\"{address}\" is no web address.");
        var download = new Download();
        download.giveUp.CancelAfter(TimeSpan.FromSeconds(timeLimit));
        _ = download.Fetch(uri);
        return download;
    }

    async Task Fetch(Uri address)
    {
        try
        {
            using var answer = await client.Value.GetAsync(address, giveUp.Token).ConfigureAwait(false);
            Body = await answer.Content.ReadAsByteArrayAsync().ConfigureAwait(false);
            Status = (int)answer.StatusCode;
            if (Status >= 400) Error = $"The server answered {Status}.";
        }
        catch (OperationCanceledException) { Error = "No answer came in time."; }
        catch (Exception e) { Error = e.Message; }
        isDone = true;
    }

    public void Dispose() => giveUp.Cancel();
}
