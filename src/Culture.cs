using System.Globalization;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Makes every thread read and write numbers and dates in the same way on every machine.</summary>
internal static class Culture
{
#pragma warning disable CA2255 // It must hold before any other code of the program runs.
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void UseInvariant()
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.InvariantCulture;
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        CultureInfo.CurrentUICulture = CultureInfo.InvariantCulture;
    }
}
