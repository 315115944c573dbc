namespace Engine;

/// <summary>The targets of delegates that call a Lua function: one method for each number of parameters, with and without a result.</summary>
internal sealed class ScriptCaller(ScriptFunction function)
{
    public void Tell() => new ScriptCall(function).Finish();

    public void Tell<A>(A a)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Finish();
    }

    public void Tell<A, B>(A a, B b)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Push(b);
        call.Finish();
    }

    public void Tell<A, B, C>(A a, B b, C c)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Push(b);
        call.Push(c);
        call.Finish();
    }

    public void Tell<A, B, C, D>(A a, B b, C c, D d)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Push(b);
        call.Push(c);
        call.Push(d);
        call.Finish();
    }

    public void Tell<A, B, C, D, E>(A a, B b, C c, D d, E e)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Push(b);
        call.Push(c);
        call.Push(d);
        call.Push(e);
        call.Finish();
    }

    public void Tell<A, B, C, D, E, F>(A a, B b, C c, D d, E e, F f)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Push(b);
        call.Push(c);
        call.Push(d);
        call.Push(e);
        call.Push(f);
        call.Finish();
    }

    public void Tell<A, B, C, D, E, F, G>(A a, B b, C c, D d, E e, F f, G g)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Push(b);
        call.Push(c);
        call.Push(d);
        call.Push(e);
        call.Push(f);
        call.Push(g);
        call.Finish();
    }

    public void Tell<A, B, C, D, E, F, G, H>(A a, B b, C c, D d, E e, F f, G g, H h)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Push(b);
        call.Push(c);
        call.Push(d);
        call.Push(e);
        call.Push(f);
        call.Push(g);
        call.Push(h);
        call.Finish();
    }

    public void Tell<A, B, C, D, E, F, G, H, I>(A a, B b, C c, D d, E e, F f, G g, H h, I i)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Push(b);
        call.Push(c);
        call.Push(d);
        call.Push(e);
        call.Push(f);
        call.Push(g);
        call.Push(h);
        call.Push(i);
        call.Finish();
    }

    public TAnswer? Ask<TAnswer>() => new ScriptCall(function).Finish<TAnswer>();

    public TAnswer? Ask<A, TAnswer>(A a)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        return call.Finish<TAnswer>();
    }

    public TAnswer? Ask<A, B, TAnswer>(A a, B b)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Push(b);
        return call.Finish<TAnswer>();
    }

    public TAnswer? Ask<A, B, C, TAnswer>(A a, B b, C c)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Push(b);
        call.Push(c);
        return call.Finish<TAnswer>();
    }

    public TAnswer? Ask<A, B, C, D, TAnswer>(A a, B b, C c, D d)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Push(b);
        call.Push(c);
        call.Push(d);
        return call.Finish<TAnswer>();
    }

    public TAnswer? Ask<A, B, C, D, E, TAnswer>(A a, B b, C c, D d, E e)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Push(b);
        call.Push(c);
        call.Push(d);
        call.Push(e);
        return call.Finish<TAnswer>();
    }

    public TAnswer? Ask<A, B, C, D, E, F, TAnswer>(A a, B b, C c, D d, E e, F f)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Push(b);
        call.Push(c);
        call.Push(d);
        call.Push(e);
        call.Push(f);
        return call.Finish<TAnswer>();
    }

    public TAnswer? Ask<A, B, C, D, E, F, G, TAnswer>(A a, B b, C c, D d, E e, F f, G g)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Push(b);
        call.Push(c);
        call.Push(d);
        call.Push(e);
        call.Push(f);
        call.Push(g);
        return call.Finish<TAnswer>();
    }

    public TAnswer? Ask<A, B, C, D, E, F, G, H, TAnswer>(A a, B b, C c, D d, E e, F f, G g, H h)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Push(b);
        call.Push(c);
        call.Push(d);
        call.Push(e);
        call.Push(f);
        call.Push(g);
        call.Push(h);
        return call.Finish<TAnswer>();
    }

    public TAnswer? Ask<A, B, C, D, E, F, G, H, I, TAnswer>(A a, B b, C c, D d, E e, F f, G g, H h, I i)
    {
        var call = new ScriptCall(function);
        call.Push(a);
        call.Push(b);
        call.Push(c);
        call.Push(d);
        call.Push(e);
        call.Push(f);
        call.Push(g);
        call.Push(h);
        call.Push(i);
        return call.Finish<TAnswer>();
    }
}
