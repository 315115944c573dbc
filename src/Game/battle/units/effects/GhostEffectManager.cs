/// <summary>Lets afterimages fade faster when there are many.</summary>
public class GhostEffectManager : ManagerBase
{
    public void Reg(GhostEffect ghost) { }

    public void UnReg(GhostEffect ghost) { }

    public void Accelerate(int level) { }
}
