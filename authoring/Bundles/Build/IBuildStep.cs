namespace Authoring.Build;

/// <summary>Turns one kind of content into assets.</summary>
public interface IBuildStep
{
    /// <summary>Says what there is to make; what the content gets wrong goes to <paramref name="faults"/>.</summary>
    IEnumerable<BuildJob> Plan(ContentFolder content, BundleRule rule, Faults faults);
}
