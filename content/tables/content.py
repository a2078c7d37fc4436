"""The tables, maps and hulls as the game has them, for the simulations."""
import json
import pathlib
import subprocess
import tempfile

HERE = pathlib.Path(__file__).resolve().parent


def tables():
    """Table name -> rows, written out in full by the program that packs them for the game."""
    with tempfile.TemporaryDirectory() as folder:
        subprocess.run(["dotnet", "run", "--project", HERE.parents[1] / "src" / "Content", "--", HERE.parent, "--json", folder], check=True)
        return {file.stem: json.loads(file.read_text())["records"] for file in pathlib.Path(folder).iterdir()}


def server():
    return json.loads((HERE / "server.json").read_text())


def reaches():
    """What neither a table nor only the servers know: how far things reach."""
    return json.loads((HERE.parent / "reaches.json").read_text())


def names():
    """Text key -> English."""
    rows = (line.split("\t") for line in (HERE.parent / "texts" / "texts.en.tsv").read_text().splitlines() if not line.startswith("#"))
    return {row[0]: row[1] for row in rows if len(row) == 2}


def bodies():
    """Hull and guns of each ship."""
    return json.loads((HERE.parent / "ships.json").read_text())["ships"]


def maps():
    """The battle maps in the order of their numbers."""
    return sorted((json.loads(file.read_text()) for file in (HERE.parent / "maps").glob("*.json")), key=lambda place: place["id"])


def way(place, steps=100):
    """The escort's path as points, evenly by its own share; none where a map has no escort."""
    keys, points = place.get("escort", {}).get("path", []), []
    for number in range(steps + 1 if keys else 0):
        share = number / steps
        a, b = next((pair for pair in zip(keys, keys[1:]) if share < pair[1]["t"]), (keys[-2], keys[-1]))
        t = (share - a["t"]) / (b["t"] - a["t"])
        points.append([(1 - t) ** 3 * p + 3 * (1 - t) ** 2 * t * q + 3 * (1 - t) * t * t * r + t ** 3 * s
                       for p, q, r, s in zip(a["at"], a["out"], b["in"], b["at"])])
    return points
