namespace LadleLane.Engine;

/// <summary>The colours of the game, shared by models, coats and screens. Ground and walls are quiet, what matters is clear.</summary>
public static class Palette
{
    private static readonly Dictionary<string, uint> colours = new()
    {
        ["white"] = 0xFFFCF5, ["cream"] = 0xFFF3E0, ["sand"] = 0xF6E3C4, ["straw"] = 0xEACFA8, ["clay"] = 0xE7C99E,
        ["pale"] = 0xF8E7CB, ["worn"] = 0xF3DFBD,
        ["owned"] = 0x846946, ["unowned"] = 0xC1A888, ["tally"] = 0xF08A26, ["stress"] = 0xDE4819, ["ember"] = 0xF36016,
        ["marigold"] = 0xE8700F, ["peat"] = 0x5F4734,
        ["owned-title"] = 0x583A2B, ["unowned-title"] = 0xA68F71,
        ["wood"] = 0xD9A066, ["timber"] = 0xC98A55, ["bark"] = 0xA86B3F, ["soil"] = 0x7C5B49,
        ["red"] = 0xE86A5E, ["brick"] = 0xC9524A, ["coral"] = 0xF59A8A, ["rose"] = 0xFFB7B2, ["blossom"] = 0xF7B9C4, ["petal"] = 0xFFDCE2,
        ["orange"] = 0xF29A4A, ["gold"] = 0xFAC44A, ["butter"] = 0xFFE39A, ["lemon"] = 0xFFF0B8,
        ["grass"] = 0xBFDFB2, ["leaf"] = 0x8FC978, ["moss"] = 0x8CC08A, ["pine"] = 0x5F9C6C, ["seaweed"] = 0x3E5A47,
        ["sky"] = 0x7AC4F0, ["ice"] = 0xD5F0FA, ["sea"] = 0x4F8FC0, ["teal"] = 0x5FB3AC, ["plum"] = 0x9A7BB8, ["lilac"] = 0xCDB8E8,
        ["cherry"] = 0xD9668A, ["pumpkin"] = 0xC8702A, ["dusk"] = 0x62589E,
        ["fawn"] = 0xD2B49C, ["taupe"] = 0xA7866C, ["poppy"] = 0xF06C6C, ["walnut"] = 0x96785F,
        ["stone"] = 0xD8D0C8, ["steel"] = 0xB9C2CE, ["iron"] = 0x6E6674, ["ink"] = 0x5C403C, ["night"] = 0x4A343A,
        ["fern"] = 0x3F7A34, ["deep-sea"] = 0x2F6694,
        ["paper"] = 0xFFFAF0, ["biscuit"] = 0xE0B48A,
        ["ivory"] = 0xFFF6E6, ["field"] = 0xF9E8CC, ["parchment"] = 0xF0DDBE,
        ["peach"] = 0xFDE3B6, ["toffee"] = 0xB98457, ["cocoa"] = 0x8A5A3C,
        ["oat"] = 0xDDBE95,
        ["maroon"] = 0x9C3A33, ["signal"] = 0xF0473C,
        ["apple"] = 0x8BCB74, ["sprout"] = 0xA3CE98, ["sage"] = 0xAFD6A2,
        ["sunbeam"] = 0xFFF1D2, ["vanilla"] = 0xFFE9C9, ["honey"] = 0xFFE9A8,
        ["moon"] = 0xF7E3B0, ["tan"] = 0xD9A87C, ["ash"] = 0xC9BDB2, ["smoke"] = 0x888182,
        ["plank-light"] = 0xDDAC74, ["plank-dark"] = 0xD29A60, ["lawn-light"] = 0xBAD9AD, ["lawn-dark"] = 0xAACC9D,
        ["stone-light"] = 0xE2DBD2, ["stone-dark"] = 0xD0C8C0, ["wine"] = 0xA83F3C, ["hazel"] = 0x8A6F68,
        ["veil"] = 0x3A2730, ["midnight"] = 0x2E2433, ["twilight"] = 0x3D3144, ["pitch"] = 0x241A24,
        ["mushroom"] = 0xB5948C,
        ["linen"] = 0xFAF0E0, ["pebble"] = 0xB9AFA6, ["flint"] = 0x8C827A, ["slate"] = 0x6E645E,
        ["rust"] = 0xB9483F, ["apricot"] = 0xF5A957, ["amber"] = 0xCC7B2E, ["umber"] = 0x9C5A1E,
        ["clover"] = 0x5B9A4C, ["lagoon"] = 0x44B0DD, ["shoot"] = 0x58A629,
    };

    /// <summary>By name, or written as "E86A5E". Nothing else names a colour.</summary>
    public static uint Of(string colour) => colours.TryGetValue(colour, out var known)
        ? known
        : Convert.ToUInt32(colour, 16);

    public static bool Has(string name) => colours.ContainsKey(name);
}
