using Sizzlecrest.Engine;

namespace Sizzlecrest.Core.Application;

public static class ApplicationData
{
    /// <summary>The folder of everything that is kept between runs.</summary>
    public static string PersistentPath => Stage.Current.Device.DataFolder;
}
