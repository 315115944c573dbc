/// <summary>A battle of the proving ground.</summary>
public class TestLevel(TestLevelCA ca) : Level(ca)
{
    public new TestLevelCA ca = ca;
}
