#!/usr/bin/env python3
"""Makes assets/fonts: the game's letters, cut down to what its 17 languages write.

Needs python3-fonttools, and the whole fonts (open licence) unpacked from their npm packages into one folder:
    for font in chiron-goround-tc m-plus-rounded-1c mali baloo-2; do npm pack @expo-google-fonts/$font; done
    for file in *.tgz; do tar xzf $file --one-top-level; done
    tools/fonts/subset.py FOLDER
"""
import pathlib, shutil, sys
from fontTools import subset

HOME = pathlib.Path(__file__).resolve().parents[2] / "assets" / "fonts"

LATIN = [*range(0x20, 0x7F), *range(0xA0, 0x250), *range(0x1E00, 0x1F00)]
MARKS = [*range(0x300, 0x370), *range(0x2000, 0x2070), *range(0x20A0, 0x20C0), *range(0x2100, 0x2150), *range(0x2190, 0x21FF),
         *range(0x2200, 0x2270), *range(0x2460, 0x2500), *range(0x25A0, 0x2700), *range(0x3000, 0x3100), *range(0x3130, 0x3190),
         *range(0xFF00, 0xFFEF)]


def of_codec(codec, first, last):
    """The characters of an old national standard: what a language's papers and games write."""
    found = set()
    for high in range(first, last + 1):
        for low in range(0x21, 0xFF):
            try:
                found.add(ord(bytes([high, low]).decode(codec)))
            except (UnicodeDecodeError, TypeError):
                pass
    return found


CHINESE = of_codec("gb2312", 0xB0, 0xF7) | of_codec("big5", 0xA4, 0xC6)
KOREAN = of_codec("euc_kr", 0xB0, 0xC8)
JAPANESE = of_codec("euc_jp", 0xB0, 0xCF)

FONTS = {
    "ChironGoRound": ("ChironGoRoundTC_600SemiBold.ttf", {*LATIN, *MARKS} | CHINESE | KOREAN),
    "MPlusRounded": ("MPLUSRounded1c_700Bold.ttf", {*LATIN, *MARKS} | JAPANESE),
    "Mali": ("Mali_600SemiBold.ttf", {*range(0x20, 0x7F), *range(0xE00, 0xE80), 0x200B}),
    "Baloo2": ("Baloo2_600SemiBold.ttf", {*range(0x20, 0x7F), *range(0x900, 0x980), 0x200C, 0x200D, 0x20B9, 0x25CC}),
}


def main(source):
    HOME.mkdir(parents=True, exist_ok=True)
    for name, (file, characters) in FONTS.items():
        path = next(source.rglob(file))
        options = subset.Options(hinting=False, drop_tables=["vhea", "vmtx", "DSIG", "BASE"],
                                 glyph_names=False, notdef_outline=True, name_IDs=[0, 1, 2, 3, 4, 5, 6, 13, 14])
        font = subset.load_font(str(path), options)
        cutter = subset.Subsetter(options)
        cutter.populate(unicodes=characters)
        cutter.subset(font)
        subset.save_font(font, str(HOME / f"{name}.ttf"), options)
        shutil.copy(path.parents[1] / "LICENSE_FONT", HOME / f"{name} licence.txt")
        print(f"{name}: {len(characters)} characters wished, {(HOME / f'{name}.ttf').stat().st_size / 1e6:.1f} MB")


main(pathlib.Path(sys.argv[1]))
