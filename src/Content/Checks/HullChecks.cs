namespace Content;

/// <summary>Hulls and guns of the ships.</summary>
sealed class HullChecks(string file, Book book, ContentFaults faults)
{
    public void Run()
    {
        if (faults.Read<ShipHull.Fleet>(file) == null) return;
        if (!ShipHull.All.Select(ship => ship.Id).SequenceEqual(book.Get<ships>().Records.Select(ship => ship.Id)))
            faults.Add(file, 1, "needs the ships of the table, in their order");
        foreach (var ship in ShipHull.All)
        {
            if (ship.Length < ship.Width || ship.Width <= 0) Fault(ship, "is longer than wide");
            if (ship.Guns.Length == 0) Fault(ship, "has no guns");
            foreach (var gun in ship.Guns)
            {
                if (Math.Abs(gun.At.X) > ship.Width / 2 || Math.Abs(gun.At.Z) > ship.Length / 2) Fault(ship, $"{gun.Part} stands beside the hull");
                if (gun.Arc <= 0 || gun.Arc > (gun.BothSides ? 90 : 180)) Fault(ship, $"{gun.Part}: arc must be above 0 and at most half a turn");
            }
        }
    }

    void Fault(ShipHull ship, string what) => faults.Add(file, LineOf(ship), $"{ship.Model}: {what}");

    int LineOf(ShipHull ship) => Array.FindIndex(File.ReadAllLines(file), line => line.Contains($"\"model\": \"{ship.Model}\"")) + 1;
}
