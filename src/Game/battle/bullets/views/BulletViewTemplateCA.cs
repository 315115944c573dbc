/// <summary>The record of a bullet that is a copy of a template.</summary>
public class BulletViewTemplateCA : BulletViewCA
{
    public string resUrl = "";
}
