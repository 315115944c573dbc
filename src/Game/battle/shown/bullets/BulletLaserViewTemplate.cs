/// <summary>The view of a ray that is instantiated from a template.</summary>
public class BulletLaserViewTemplate : BulletViewTemplate
{
    public BulletLaserViewTemplate(BulletViewTemplateCA ca) : base(ca) { }

    public override void InitParams()
    {
        base.InitParams();
        FoldRay();
    }

    public override void SetRotation() => StretchRay();
}
