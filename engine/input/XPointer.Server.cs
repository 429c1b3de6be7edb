using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

sealed unsafe partial class XPointer
{
    /// <summary>The window of this process, wherever a window manager has put it.</summary>
    nuint FindWindow(nuint below)
    {
        if (ProcessOf(below) == Environment.ProcessId) return below;
        if (XQueryTree(display, below, out _, out _, out var children, out var count) == 0) return 0;
        nuint found = 0;
        for (var i = 0; i < count && found == 0; i++) found = FindWindow(children[i]);
        if (children != null) XFree(children);
        return found;
    }

    long ProcessOf(nuint window)
    {
        const int cardinal = 6;
        var property = XInternAtom(display, "_NET_WM_PID", 0);
        if (XGetWindowProperty(display, window, property, 0, 1, 0, cardinal, out _, out _, out var count, out _, out var value) != 0
            || value == null)
            return 0;
        var process = count > 0 ? *(long*)value : 0;
        XFree(value);
        return process;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Ignore(nint display, nint error) => 0;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int LoseServer(nint display)
    {
        Game.EndWithoutWindow();
        return 0;
    }

    struct EventMask
    {
        public int Device, Length;
        public int* Mask;
    }

    /// <summary>An event as it comes from the queue; what it says has to be fetched.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Cookie
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(36)] public int Kind;
        [FieldOffset(48)] public PointerEvent* Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    struct PointerEvent
    {
        /// <summary>The button or the finger.</summary>
        [FieldOffset(56)] public int Detail;
        [FieldOffset(104)] public double X;
        [FieldOffset(112)] public double Y;
        [FieldOffset(120)] public int Flags;
    }

    const string X11 = "libX11.so.6", Xi = "libXi.so.6";

    [LibraryImport(X11)] private static partial nint XOpenDisplay(nint name);
    [LibraryImport(X11)] private static partial int XCloseDisplay(nint display);
    [LibraryImport(X11)] private static partial nint XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);
    [LibraryImport(X11)] private static partial nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);
    [LibraryImport(X11)] private static partial nuint XDefaultRootWindow(nint display);
    [LibraryImport(X11)] private static partial int XSelectInput(nint display, nuint window, nint events);
    [LibraryImport(X11)] private static partial int XPending(nint display);
    [LibraryImport(X11)] private static partial int XNextEvent(nint display, Cookie* any);
    [LibraryImport(X11)] private static partial int XGetEventData(nint display, Cookie* any);
    [LibraryImport(X11)] private static partial void XFreeEventData(nint display, Cookie* any);
    [LibraryImport(X11)] private static partial int XFree(void* data);
    [LibraryImport(X11, StringMarshalling = StringMarshalling.Utf8)] private static partial nuint XInternAtom(nint display, string name,
        int onlyIfExists);
    [LibraryImport(X11)]
    private static partial int XQueryTree(nint display, nuint window, out nuint root, out nuint parent,
        out nuint* children, out uint count);
    [LibraryImport(X11)]
    private static partial int XGetWindowProperty(nint display, nuint window, nuint property, nint offset, nint length, int delete,
        nuint type, out nuint actualType, out int format, out nuint count, out nuint left, out byte* value);
    [LibraryImport(Xi)] private static partial int XIQueryVersion(nint display, ref int major, ref int minor);
    [LibraryImport(Xi)] private static partial int XISelectEvents(nint display, nuint window, EventMask* masks, int count);
}
