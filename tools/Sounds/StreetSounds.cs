using static LadleLane.Tools.Sounds.Instruments;
using static LadleLane.Tools.Sounds.Phrases;

namespace LadleLane.Tools.Sounds;

/// <summary>What is heard when something happens: wood, strings and kitchen, never a siren.</summary>
public static class StreetSounds
{
    public static readonly Dictionary<string, Func<Track>> Effects = new()
    {
        ["click"] = () => new Track(0.12).Add(0, 0.12, Wood(620), 0.8).Add(0.012, 0.1, Wood(930), 0.4),
        ["SFX_Touch"] = () => Tap(520),
        ["SFX_Touch_2"] = () => Tap(505),
        ["SFX_Touch_3"] = () => Tap(537),
        ["SFX_TipGold"] = () => Coins(3),
        ["SFX_TipGold_2"] = () => Coins(3, take: 2),
        ["SFX_TipGold_3"] = () => Coins(3, take: 3),
        ["Take_Group_Of_Coins"] = () => Coins(7),
        ["Take_Group_Of_Coins_2"] = () => Coins(7, take: 5),
        ["Take_Group_Of_Coins_3"] = () => Coins(7, take: 10),
        ["Take_Group_Of_Coins_4"] = () => Coins(7, take: 14),
        ["Take_Group_Of_Coins_5"] = () => Coins(7, take: 6),
        ["SFX_RewardFX_Gold"] = () => Coins(5),
        ["SFX_RewardFX_NotGold"] = () => Notes(0.07, "E5", "A5", "C6"),
        ["SFX_GoldBuff"] = () => Notes(0.08, "C5", "E5", "G5", "C6", "E6"),
        ["SFX_LevelUp"] = () => Notes(0.085, "C5", "E5", "G5", "C6"),
        ["SFX_Upgrade_Education_Recipe"] = () => Notes(0.09, "F5", "A5", "C6"),
        ["SFX_Upgrade_Booster"] = () => Notes(0.07, "G4", "C5", "E5", "G5", "C6"),
        ["SFX_Reward_Mission"] = () => Notes(0.1, "G5", "E5", "G5", "C6"),
        ["SFX_Mission_Receive"] = () => Notes(0.1, "C5", "G5"),
        ["SFX_Mission_OnRewardable"] = () => Notes(0.12, "E5", "G5"),
        ["SFX_Shop_Purchase"] = () => Notes(0.06, "C6", "G5").With(Coins(2), 0.12),
        ["SFX_Summon_Employee"] = () => Notes(0.09, "G4", "C5", "E5", "D5", "G5").With(Steps(4), 0.1),
        ["SFX_Summon_Customer"] = () => Notes(0.09, "C5", "D5", "G5").With(Meow(), 0.35),
        ["SFX_StageChange"] = () => Notes(0.11, "C4", "G4", "C5", "E5", "G5", "C6"),
        ["SFX_Build_Cooking"] = () => Falls(0.4).With(Hammer(1), 0.98).With(Notes(0.08, "C5", "G5", "C6"), 1),
        ["SFX_Build_Table"] = () => Falls(0.5).With(Hammer(1), 0.92).With(Notes(0.08, "E5", "G5"), 0.94),
        ["Stall_Builds"] = () => Falls(0.4).With(Hammer(1), 0.98).With(Steps(1), 1.44).With(Notes(0.08, "E5", "G5", "C6"), 1.46),
        ["Area_Fence"] = () => Falls(0.2).With(Hammer(2), 0.4),
        ["Area_Grows"] = Growth,
        ["SFX_Capture"] = () => new Track(0.3).Add(0, 0.05, Wood(1800), 0.6).Add(0.09, 0.06, Wood(1200), 0.7),
        ["SFX_Meow"] = Meow,
        ["SFX_Cooking01"] = () => new Track(2.4).With(Sizzle(1400, 3200, 0.5), 0),
        ["Cooking_Fry"] = () => Sizzle(1200, 3000, 0.8),
        ["Cooking_Fry_2"] = () => Sizzle(1200, 3000, 0.8, take: 6),
        ["Cooking_Grill"] = () => Sizzle(600, 2200, 1.2),
        ["Cooking_Grill_2"] = () => Sizzle(600, 2200, 1.2, take: 6),
        ["Cooking_Boil"] = () => Bubbles(34, 260),
        ["Cooking_Boil_2"] = () => Bubbles(34, 260, take: 2),
        ["Cooking_Simmer"] = () => Bubbles(14, 170),
        ["Cooking_Simmer_2"] = () => Bubbles(14, 170, take: 4),
        ["Cooking_Chop"] = () => Beat(2.4, 0.15, i => Wood(i % 4 == 3 ? 330 : 410), 0.7),
        ["Cooking_Chop_2"] = () => Beat(2.4, 0.16, i => Wood(i % 5 == 4 ? 320 : 400), 0.7),
        ["Cooking_Whisk"] = () => Beat(2.4, 0.12, i => Noise(900, 2600, i).Shaped(t => Soft(t, 0.03) * Fade(t, 0.035)), 0.8),
        ["Cooking_Whisk_2"] = () => Beat(2.4, 0.15, i => Noise(850, 2500, i).Shaped(t => Soft(t, 0.035) * Fade(t, 0.04)), 0.8),
    };

    private static Track Tap(double pitch) => new Track(0.14).Add(0, 0.14, Wood(pitch), 0.8).Add(0.02, 0.1, Wood(1.5 * pitch), 0.5);

    /// <summary>Stones roll out, and thing after thing springs up on them.</summary>
    private static Track Growth()
    {
        string[] notes = ["C4", "E4", "G4", "A4", "C5", "D5", "E5", "G5", "A5", "C6", "D6", "E6", "G6"];
        var track = new Track(3).Add(0, 0.8, Noise(90, 420).Shaped(t => 1.6 * Soft(t, 0.15) * Fade(t, 0.35)), 1);
        for (var i = 0; i < notes.Length; i++)
            track.Add(0.4 + i * 0.125, 0.6, Mallet(Pitch(notes[i])), 0.5, i % 2 * 0.6 - 0.3)
                .Add(0.4 + i * 0.125, 0.1, Wood(300 + 40 * i), 0.25);
        return track.Reverb(0.3);
    }
}
