/*
 * Checks that Log.Error does not pass on the IOException of a console that can no longer be
 * written to.
 */
using Engine;

namespace Tests;

public class LogTests
{
    sealed class ClosedTerminal : StringWriter
    {
        public override void WriteLine(string? value) => throw new IOException("Input/output error");
    }

    [Fact]
    public void TheGameOutlivesItsTerminal()
    {
        var terminal = Console.Error;
        Console.SetError(new ClosedTerminal());
        try { Log.Error("on purpose"); }
        finally { Console.SetError(terminal); }
    }
}
