using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// The mouse, heard from the window's own messages before the window library gets them: a tap on a touch pad is shorter than a
/// frame. Windows makes a mouse of the first finger on a screen.
/// </summary>
sealed unsafe partial class WindowsPointer : IPointer
{
    const int Procedure = -4;
    const uint Motion = 0x200, ButtonPress = 0x201, ButtonRelease = 0x202;

    static readonly Queue<(uint Kind, short X, short Y)> heard = [];
    static nint former;

    readonly InputState input;
    readonly nint window = (nint)Raylib.GetWindowHandle();

    public WindowsPointer(InputState input)
    {
        this.input = input;
        former = SetWindowLongPtrW(window, Procedure, (nint)(delegate* unmanaged<nint, uint, nuint, nint, nint>)&Hear);
    }

    public void Read(int height)
    {
        input.TurnWheel(-Raylib.GetMouseWheelMove());
        while (heard.TryDequeue(out var news))
        {
            var at = new Vector2(news.X, height - news.Y);
            input.MoveMouse(at);
            if (news.Kind == ButtonPress) input.Finger(0).Begin(at, isMouse: true);
            if (news.Kind == ButtonRelease) input.Finger(0).End();
        }
    }

    public void Dispose() => SetWindowLongPtrW(window, Procedure, former);

    [UnmanagedCallersOnly]
    static nint Hear(nint window, uint kind, nuint buttons, nint place)
    {
        if (kind is Motion or ButtonPress or ButtonRelease) heard.Enqueue((kind, (short)place, (short)(place >> 16)));
        return CallWindowProcW(former, window, kind, buttons, place);
    }

    [LibraryImport("user32")] private static partial nint SetWindowLongPtrW(nint window, int what, nint value);
    [LibraryImport("user32")] private static partial nint CallWindowProcW(nint procedure, nint window,
        uint kind, nuint buttons, nint place);
}
