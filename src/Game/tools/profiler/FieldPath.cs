/// <summary>The path by which an object was reached. Paths may be long, so they are written out only for objects in a report.</summary>
public sealed record FieldPath(FieldPath? Before, string Name)
{
    public override string ToString()
    {
        var names = new List<string>();
        for (var place = this; place is not null; place = place.Before)
            names.Add(place.Name);
        names.Reverse();
        return string.Join('/', names);
    }
}
