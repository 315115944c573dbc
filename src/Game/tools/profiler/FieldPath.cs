/// <summary>The way by which an object was reached. Written out only for those that are reported: chains may be long.</summary>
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
