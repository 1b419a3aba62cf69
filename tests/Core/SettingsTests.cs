/*
 * Checks what the game keeps on disk between runs: settings, the player's id, the first language
 * and the player's own configuration. Each test works in a temporary folder of its own, and
 * Restart starts the game on it again, so that what is read afterwards has to come from the files.
 * Changes to settings stay in memory until they are saved. The damage tests alter the files after
 * a save and then restart to see what is lost.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace LadleLane.Tests;

public sealed class SettingsTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("ladle-lane-").FullName;

    public SettingsTests() => Restart();

    private string SettingsPath => Path.Combine(folder, "preferences.txt");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private void Restart() => TestGame.Start(dataFolder: folder);

    [Fact]
    public void Settings_survive_a_restart_once_they_are_saved()
    {
        Crypto.SetFloat("BGM", 37.5f);
        Crypto.SetInt("FPS", 30);
        Crypto.SetLong("plain to see", long.MaxValue);
        Crypto.Save();
        // Set after the save, so the restart must bring back 30.
        Crypto.SetInt("FPS", 45);
        Restart();
        Assert.Equal((37.5f, 30, long.MaxValue), (Crypto.GetFloat("BGM"), Crypto.GetInt("FPS"), Crypto.GetLong("plain to see")));
        Assert.Equal((100f, 7, true, false),
            (Crypto.GetFloat("none", 100), Crypto.GetInt("none", 7), Crypto.GetBoolByInt("none"), Crypto.GetBoolByInt("none", 0)));
        // Even the name of an option must not be readable in the file, not just its value.
        Assert.DoesNotContain("plain to see", File.ReadAllText(SettingsPath));
        // Windows has no such file modes, and asking for them there throws.
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Path.Combine(folder, "preferences.key")));
    }

    [Fact]
    public void Whole_values_can_be_kept_as_well()
    {
        // The settings file is made of lines, so a line break inside a value must not split its
        // entry.
        PreferenceUtil.SaveList("friends", ["Momo", "Nabi\n"]);
        PreferenceUtil.SaveFloat(ItemType.GOODS, 2.5f);
        Preferences.File.Save();
        Restart();
        Assert.Equal(["Momo", "Nabi\n"], PreferenceUtil.LoadList<string>("friends"));
        Assert.Empty(PreferenceUtil.LoadDict<string, int>("none"));
        Assert.Equal((2.5f, null), (PreferenceUtil.LoadFloat("GOODS"), PreferenceUtil.Load("none")));
    }

    [Fact]
    public void Numbers_are_written_alike_in_every_country()
    {
        // InvariantCulture is read-only, hence the clone. With comma and point swapped, a careless
        // write gives "37,5", which an invariant read takes for 375.
        var german = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        (german.NumberFormat.NumberDecimalSeparator, german.NumberFormat.NumberGroupSeparator) = (",", ".");
        var before = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = german;
        Crypto.SetFloat("BGM", 37.5f);
        Preferences.File.SetFloat("plain", 37.5f);
        // Put back before reading, so that the values are written under one culture and read under
        // another.
        CultureInfo.CurrentCulture = before;
        Assert.Equal((37.5f, 37.5f), (Crypto.GetFloat("BGM"), Preferences.File.GetFloat("plain")));
    }

    [Fact]
    public void Any_damaged_byte_costs_one_option_at_most()
    {
        string[] options = ["BGM", "SFX", "UIHide", "PowerSave"];
        foreach (var option in options) Crypto.SetInt(option, 5);
        Crypto.Save();
        var sound = File.ReadAllBytes(SettingsPath);
        for (var i = 0; i < sound.Length; i++)
        {
            // Each round flips one bit in a fresh copy of the sound file, so damage never adds up.
            // Reading with 1 as the default tells a lost option from a kept 5, and at least three
            // of the four must be kept.
            var damaged = sound.ToArray();
            damaged[i] ^= 1;
            File.WriteAllBytes(SettingsPath, damaged);
            Restart();
            Assert.InRange(options.Count(option => Crypto.GetInt(option, 1) == 5), options.Length - 1, options.Length);
        }
    }

    [Fact]
    public void A_line_that_is_no_option_costs_nothing()
    {
        Crypto.SetInt("BGM", 5);
        Crypto.Save();
        // Builds lines the way the file has them: the first 16 hex digits of the entry's SHA-256,
        // then the entry. The digits are right, so it is the content alone that makes these lines
        // useless.
        var lines = from entry in (string[])["no JSON", "null", "[]", "[\"alone\"]", "[null,null]"]
                    select Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(entry)))[..16] + entry;
        // The useless lines go first, so that reading has to get past them to reach the real
        // option.
        File.WriteAllText(SettingsPath, string.Join('\n', lines) + "\n" + File.ReadAllText(SettingsPath));
        Restart();
        Assert.Equal(5, Crypto.GetInt("BGM"));
    }

    [Fact]
    public void Damaged_keys_cost_the_hidden_options_but_never_the_player()
    {
        var id = AccountUtil.AccountId;
        Crypto.SetInt("BGM", 5);
        Crypto.Save();
        var path = Path.Combine(folder, "preferences.key");
        var sound = File.ReadAllBytes(path);
        for (var i = 0; i < sound.Length; i++)
        {
            var damaged = sound.ToArray();
            damaged[i] ^= 1;
            File.WriteAllBytes(path, damaged);
            Restart();
            // A damaged key may cost the option, which then reads as its default 1, but it may not
            // yield a third number, stop the start or change the id.
            Assert.Equal((id, true), (AccountUtil.AccountId, Crypto.GetInt("BGM", 1) is 1 or 5));
        }
    }

    [Fact]
    public void A_player_keeps_one_id_even_when_the_file_is_damaged()
    {
        var id = AccountUtil.AccountId;
        Assert.Matches("^_[A-Za-z0-9]{10}$", id);
        // Emptying the stored settings does not change the id of the running game.
        Preferences.File.DeleteAll();
        Assert.Equal(id, AccountUtil.AccountId);
        Restart();
        Crypto.SetInt("BGM", 5);
        Crypto.Save();
        // Swaps the id for another one in the file by hand; the game must not take it over.
        File.WriteAllText(SettingsPath, File.ReadAllText(SettingsPath).Replace(id, "_someoneelse"));
        Restart();
        Assert.Equal(id, AccountUtil.AccountId);
    }

    [Fact]
    public void Who_loses_the_settings_still_finds_the_saves()
    {
        // A save folder is enough to find the player again: with no id stored, the folder's name
        // becomes the id.
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "saves", "_a1")).FullName, "1.bytes"), "");
        Restart();
        Assert.Equal("_a1", AccountUtil.AccountId);

        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "saves", "_b2")).FullName, "1.bytes"), "");
        // Makes _a1 the older folder, so that picking the newest one would give _b2. The id
        // already in use has to win, although the settings file is deleted.
        Directory.SetLastWriteTimeUtc(Path.Combine(folder, "saves", "_a1"), DateTime.UnixEpoch);
        Preferences.File.Save();
        File.Delete(SettingsPath);
        // A start in between that never asks for the id must not lose it either.
        GameHost.Start(new StartOptions { Data = folder }, DateTime.UnixEpoch, seed: 1)!.Dispose();
        Restart();
        Assert.Equal("_a1", AccountUtil.AccountId);
    }

    [Fact]
    public void A_deleted_account_does_not_come_back()
    {
        var id = AccountUtil.AccountId;
        // Leaves a save folder under the old id, which must not bring the deleted account back.
        Directory.CreateDirectory(Path.Combine(folder, "saves", id));
        Crypto.DeleteAll();
        Crypto.Save();
        Restart();
        // Another seed, so that a repeated series of random numbers cannot hand out the same id
        // again.
        Chance.Reset(2);
        Assert.NotEqual(id, AccountUtil.AccountId);
    }

    [Theory]
    [InlineData("cat-42_X", 1, true)]
    [InlineData("z", 64, true)]
    [InlineData("z", 65, false)]
    [InlineData("../", 3, false)]
    [InlineData("cat\n", 1, false)]
    public void An_id_from_outside_can_only_name_a_folder_of_ours(string letters, int times, bool stays)
    {
        var login = string.Concat(Enumerable.Repeat(letters, times));
        Crypto.SetString("LAST_LOGIN_GAMER_ID", login);
        // The pattern ends in \z because $ would also match before a final line break and let
        // "cat\n" through.
        Assert.Matches("^[A-Za-z0-9_-]{1,64}\\z", AccountUtil.AccountId);
        Assert.Equal(stays, login == AccountUtil.AccountId);
        Crypto.Save();

        // Whether the id was kept or replaced, saving and loading must work with it.
        Street.Load(folder);
        UserData.Info.Gold = 4321;
        Assert.True(UserData.SaveAll().WaitFor());
        Street.Load(folder);
        Assert.Equal(4321, UserData.Info.Gold);
    }

    /// <summary>
    /// Covers both separators, a script in place of a region, a bare "zh" that counts as zh-TW, and
    /// unsupported, meaningless or empty locales, which give English.
    /// </summary>
    [Theory]
    [InlineData("de_DE.UTF-8", "de")]
    [InlineData("zh_CN", "zh-CN")]
    [InlineData("zh-Hant-HK", "zh-TW")]
    [InlineData("zh", "zh-TW")]
    [InlineData("ms_MY", "ms-MY")]
    [InlineData("ru_RU", "en")]
    [InlineData("C", "en")]
    [InlineData("", "en")]
    public void The_first_language_is_the_systems_and_stays(string locale, string language)
    {
        var before = Device.Locale;
        Device.Locale = locale;
        Assert.Equal(language, AccountUtil.Language);
        // The first answer is kept, so a later change of the system's locale has no effect.
        Device.Locale = "ko_KR";
        Assert.Equal(language, AccountUtil.Language);
        Device.Locale = before;
    }

    [Fact]
    public void The_players_own_configuration_lies_over_the_games()
    {
        Assert.Equal(0.5f, ProjectConfig.PointerDistance);
        // Encoding.UTF8 puts a byte order mark in front, which the reader has to accept. DBName is
        // not in this file and must keep the game's own value.
        File.WriteAllText(Path.Combine(folder, "Project Config.json"), """{ "pointerDistance": 2 }""", Encoding.UTF8);
        Restart();
        Assert.Equal((2f, "Cat"), (ProjectConfig.PointerDistance, ProjectConfig.DBName));
        // One bad entry discards the whole file: in the last case the distance of 2 is valid, but
        // the null name brings back 0.5.
        foreach (var faulty in new[] { "no JSON", """{ "pointerDistance": "far" }""", """{ "pointerDistance": 2, "dbname": null }""" })
        {
            File.WriteAllText(Path.Combine(folder, "Project Config.json"), faulty);
            Restart();
            Assert.Equal(0.5f, ProjectConfig.PointerDistance);
        }
    }
}
