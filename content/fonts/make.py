#!/usr/bin/env python3
"""Cuts the fonts that the game carries from those of the Debian packages named in README.md."""
import os, subprocess, sys

FONTS = "/usr/share/fonts"


def of(codec, first, last):
    """All characters of a double-byte character set between two lead bytes."""
    found = set()
    for lead in range(first, last + 1):
        for trail in range(0x40, 0xFF):
            try:
                found.update(bytes([lead, trail]).decode(codec))
            except UnicodeDecodeError:
                pass
    return found


def cut(source, target, characters, *options):
    path = next(os.path.join(folder, source) for folder, _, files in os.walk(FONTS) if source in files)
    with open("characters.tmp", "w", encoding="utf-8") as file:
        file.write("".join(sorted(characters)))
    subprocess.run([sys.executable, "-m", "fontTools.subset", path, "--text-file=characters.tmp", "--no-hinting",
                    "--drop-tables+=vhea,vmtx,VORG,DSIG", f"--output-file={target}", *options], check=True)
    os.remove("characters.tmp")


def letters(*ranges):
    return {chr(c) for first, last in ranges for c in range(first, last + 1)}


east = (of("shift_jis", 0x81, 0xEA)             # Japanese, both levels
        | of("euc_kr", 0xA1, 0xFD)              # Korean
        | of("big5", 0xA1, 0xC6)                # traditional Chinese, the common ones
        | of("gb2312", 0xA1, 0xF7)              # simplified Chinese: players' names
        | letters((0x20, 0x7E), (0xFFFD, 0xFFFD), (0x2010, 0x203E), (0x2100, 0x27BF), (0x3000, 0x30FF), (0xFF00, 0xFFEF)))
latin = letters((0x20, 0x24F), (0x2B0, 0x52F), (0x1E00, 0x1EFF), (0x2010, 0x205E), (0x20A0, 0x20BF), (0x2100, 0x214F), (0x2190, 0x21FF), (0x2200, 0x22FF))
arabic = letters((0x20, 0x7E), (0x600, 0x6FF), (0x750, 0x77F), (0x200B, 0x200F), (0x2010, 0x2026), (0xFB50, 0xFDFF), (0xFE70, 0xFEFF))
thai = letters((0x20, 0x7E), (0xE00, 0xE7F), (0x200B, 0x200F), (0x2010, 0x2026))

cut("Cantarell-ExtraBold.otf", "display.otf", latin)
cut("Cantarell-Bold.otf", "text.otf", latin)
cut("NotoSans-Bold.ttf", "latin.ttf", latin)
cut("NotoSansArabic-Bold.ttf", "arabic.ttf", arabic)
cut("NotoSansThai-Bold.ttf", "thai.ttf", thai)
cut("NotoSansCJK-Bold.ttc", "east.otf", east, "--font-number=0", "--layout-features=locl,ccmp,ljmo,vjmo,tjmo",
    "--layout-scripts=DFLT.dflt,hani.dflt,hani.KOR,hani.ZHT,kana.dflt,hang.dflt,latn.dflt")
