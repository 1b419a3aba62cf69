namespace LadleLane.Game;

/// <summary>Lets the sounds of an object be heard only while the player wants sound effects.</summary>
public sealed class ObjectSoundController : Behaviour
{
    public List<ObjectSound> listSource = [];

    public void RefreshEnabled()
    {
        foreach (var source in listSource) source.Enabled = SoundController.AreEffectsOn;
    }

    protected override void OnEnabled()
    {
        SoundController.OnSoundSettingChanged += RefreshEnabled;
        RefreshEnabled();
    }

    protected override void OnDisabled() => SoundController.OnSoundSettingChanged -= RefreshEnabled;
}

/// <summary>A sound that begins when its object appears and ends with it at the latest.</summary>
public sealed class ObjectSound : Behaviour
{
    private Voice? voice;

    public string sound = "";

    protected override void OnEnabled() => voice = Sounds.Play(sound);

    protected override void OnDisabled() => voice?.Stop();
}
