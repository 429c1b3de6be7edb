/*
 * Runs Download against a listener on this machine that sends one prepared answer, and against
 * addresses where nothing can answer. Wait blocks until the download is done, after which status,
 * text and error are compared.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Engine;

namespace Tests;

public class DownloadTests
{
    [Theory]
    [InlineData("200 OK", 5, "hello", 200, "hello", false)]
    [InlineData("404 Not Found", 2, "{}", 404, "{}", true)]
    [InlineData("200 OK", 9, "hello", 0, "", true)] // breaks off
    [InlineData("200 OK", 1 << 30, "hello", 0, "", true)] // too large
    [InlineData(null, 0, "", 0, "", true)] // never answers
    public void TellHowItWent(string? answer, int length, string body, int status, string text, bool failed)
    {
        // Port 0 lets the system choose a free one, which LocalEndpoint then names.
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        using var download = Download.Start($"http://{server.LocalEndpoint}/news", timeLimit: answer == null ? 0.2f : 10);
        using (var caller = server.AcceptTcpClient())
        {
            // Without an answer the time limit of 0.2 seconds must end the download before
            // anything is written.
            if (answer == null) Wait(download);
            caller.GetStream().Write(Encoding.ASCII.GetBytes($"HTTP/1.1 {answer}\r\nContent-Length: {length}\r\n\r\n{body}"));
            // Ends the stream, so that 5 bytes of a promised 9 count as broken off at once.
            caller.Client.Shutdown(SocketShutdown.Send);
            Wait(download);
        }
        Expect.All((status, text, failed), (download.Status, download.Text, download.Error.Length > 0));
    }

    [Theory]
    [InlineData("")]
    [InlineData("news")]
    [InlineData("file:///etc/passwd")]
    [InlineData("http://127.0.0.1:1/")] // nobody there
    public void FailWithoutAServer(string address)
    {
        using var download = Download.Start(address, timeLimit: 10);
        Wait(download);
        Assert.NotEmpty(download.Error);
    }

    /// <summary>
    /// Twice the longest time limit used here.
    /// </summary>
    static void Wait(Download download) => Assert.True(SpinWait.SpinUntil(() => download.IsDone, 20_000));
}
