namespace Authoring.Build;

/// <summary>Turns one kind of content into assets.</summary>
public interface IBuildStep
{
    /// <summary>Returns the jobs for the content. Errors in the content are added to <paramref name="faults"/>.</summary>
    IEnumerable<BuildJob> Plan(ContentFolder content, BundleRule rule, Faults faults);
}
