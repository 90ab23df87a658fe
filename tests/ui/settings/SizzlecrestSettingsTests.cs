using Sizzlecrest.Core.Common;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Settings;

namespace Sizzlecrest.Tests.Ui.Settings;

public sealed class SizzlecrestSettingsTests : StageTest
{
    [Fact]
    public void Only_what_the_player_changes_is_kept()
    {
        device.SetInt(SettingsOption.Sound, 7);
        var settings = new SizzlecrestSettings(new PlatformSourcing());
        var changes = new List<(string, bool)>();
        settings.OptionValueChangedStream.Subscribe(changes.Add);

        settings.ChangeOptionValue(SettingsOption.Music, true);
        settings.ChangeOptionValue(SettingsOption.Sound, false);

        var next = new SizzlecrestSettings(new PlatformSourcing());
        Assert.Equal([(SettingsOption.Music, true), (SettingsOption.Sound, false)], changes);
        Assert.Equal((true, false, true), (next.GetOptionValue(SettingsOption.Music), next.GetOptionValue(SettingsOption.Sound),
            next.GetOptionValue(SettingsOption.Notifications)));
        Assert.False(device.Has(SettingsOption.Notifications));
        Assert.False(next.GetOptionValue("unknown"));
    }
}
