/// <summary>The record of a ray that is a figure of bones.</summary>
public class BulletLaserViewSkelCA : BulletViewSkelCA;
