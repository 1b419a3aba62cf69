using R3;

namespace LadleLane.Game;

/// <summary>Levels by ability or blessing. Whoever asks gets what the record says now, watched or not.</summary>
public sealed partial class UserInfo
{
    private readonly NumbersText<int> abilities = new(), benefits = new(), blessings = new(), times = new(), trainings = new();

    public event VoidDelegate? OnChangedAbilityFlag;
    public event VoidDelegate? OnChangedBenefitAbilityFlag;

    /// <summary>Reads each text as soon as it is another one, as after an import, rather than in the middle of a meal.</summary>
    public void RegisterObservable(CancellationToken token)
    {
        Watch(static info => info.data.ability, abilities, token);
        Watch(static info => info.data.blessAbility, blessings, token);
        Watch(static info => info.data.trainingAbility, trainings, token);
        Watch(static info => info.data.benefitAbility, benefits, token);
        Watch(static info => info.data.timeAbility, times, token);
    }

    public int GetBenefitAbility(string id) => benefits.Read(data.benefitAbility).GetValueOrDefault(id);

    public void SetBenefitAbility(string id, int level) =>
        Change(ref data.benefitAbility, benefits.With(data.benefitAbility, id, level), OnChangedBenefitAbilityFlag);

    public int GetBlessAbility(string id) => blessings.Read(data.blessAbility).GetValueOrDefault(id);

    public void SetBlessAbility(string id, int level) =>
        Change(ref data.blessAbility, blessings.With(data.blessAbility, id, level), OnChangedAbilityFlag);

    public int GetTrainingAbility(string id) => trainings.Read(data.trainingAbility).GetValueOrDefault(id);

    public void SetTrainingAbility(string id, int level) =>
        Change(ref data.trainingAbility, trainings.With(data.trainingAbility, id, level), OnChangedAbilityFlag);

    public Dictionary<string, int> GetTrainingAll() => new(trainings.Read(data.trainingAbility));

    public int GetAbility(string id)
    {
        if (abilities.Read(data.ability).TryGetValue(id, out var level)) return level;
        SetAbility(id, 0);
        return 0;
    }

    public void SetAbility(string id, int level) =>
        Change(ref data.ability, abilities.With(data.ability, id, level), OnChangedAbilityFlag);

    /// <summary>The seconds that a blessing still lasts.</summary>
    public int GetTimeAbility(string id) => times.Read(data.timeAbility).GetValueOrDefault(id);

    public void SetTimeAbility(string id, int seconds) => data.timeAbility = times.With(data.timeAbility, id, seconds);

    /// <summary>Gives back the seconds from before. One that never ran begins at 0.</summary>
    public int AddTimeAbility(string id, int seconds)
    {
        var known = times.Read(data.timeAbility).TryGetValue(id, out var before);
        SetTimeAbility(id, known ? before + seconds : 0);
        return before;
    }

    private void Watch(Func<UserInfo, string> text, NumbersText<int> levels, CancellationToken token) =>
        Observable.EveryValueChanged(this, text, token).Subscribe(changed => levels.Read(changed));
}
