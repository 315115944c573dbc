/// <summary>A ray that is a copy of a template.</summary>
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
