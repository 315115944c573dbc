using as3.loomMVC.gs;

namespace as3.Tests;

public class ReaderTests : ScriptTest
{
    private static string Atoms(SimpleECMACodeReader reader, string text)
    {
        reader.load(text);
        return string.Join('|', Enumerable.Range(0, reader.numAtoms).Select(i => reader.getTypeAt(i) + reader.getWordAt(i)));
    }

    [Theory]
    [InlineData("$a.hp>=10", "2$a|3.|2hp|3>=|110")]
    [InlineData("a>>>=b", "2a|3>>>|3=|2b")]
    [InlineData("x=-5", "2x|3=|1-5")]
    [InlineData("(a)-5", "3(|2a|3)|3-|15")]
    [InlineData("a()-5", "2a|3()|3-|15")]
    [InlineData("a /* c */ b // d\nb", "2a|2b|5\n|2b")]
    [InlineData("\"a/\"b\" 1.5.3", "6\"a/\"b\"|11.5.3")]
    [InlineData("12ab ((", "112|2ab|3(|3(")]
    [InlineData("'", "6'")]
    public void Expressions(string text, string atoms) =>
        Assert.Equal(atoms, Atoms(new(new() { splitDot = true, ignoreSpaces = true, ignoreMemo = true }), text));

    [Theory]
    [InlineData("key: value", "2key|3: |2value")]
    [InlineData("- item", "3- |2item")]
    [InlineData("a: -5", "2a|3: |1-5")]
    [InlineData("x # note\n1", "2x|4 |7# note|5\n|11")]
    [InlineData("---", "3---")]
    [InlineData("a://b/*c", "2a|3:|3/|3/|2b|3/|3*|2c")]
    [InlineData("!!str", "3!!|2str")]
    [InlineData("1.5.2 name.x", "11.5.2|4 |2name.x")]
    public void Descriptions(string text, string atoms) => Assert.Equal(atoms, Atoms(new SimpleEngineYAMLReader(), text));

    [Fact]
    public void Blocks_and_lines()
    {
        var reader = new SimpleECMACodeReader();
        Assert.Equal("b(c)", reader.locateCodeBlock("a{b(c)}d", 0));
        Assert.Null(reader.locateCodeBlock("a{b", 0));
        reader.load("one\r\n\ntwo");
        Assert.Equal(("one", "two", 2), (reader.getSentanceAt(0), reader.getSentanceAt(1), reader.numSentances));
    }

    [Fact]
    public void Listing_and_trace()
    {
        var script = new GSAssemblerLite().assemble("main:\nset $a 1\njmp end\nlab end\nadd $a*2 $a\nswitch $a\ncase 1\nret 5\nendSwitch", new(true, false), "test")!;
        var vm = new GSVirtualMachineTheDebugger();
        var listing = vm.decode(script);
        Assert.Contains("//set $a 1\r\n#1\tL2>\tset2 ([0]$a) 1\r\n", listing);
        Assert.Contains("(跳转#3L5)", listing);
        Assert.Contains("case 1\r\n", listing);
        vm.runScript(script);
        Assert.Contains("##----DEZE[]::runScript(test/1)", Lines);
        Assert.Contains(Lines, line => line.StartsWith("\t\t\t//reg变化["));
        Assert.Contains(Lines, line => line.Contains("([0]$a=1)"));
    }

    [Fact]
    public void A_trace_outlasts_caught_errors_and_scripts()
    {
        GSVirtualMachineTheDebugger vm = new();
        vm.setMem("$value", new AS3Dictionary { ["key"] = "text" });
        vm.runScript(new GSAssemblerLite().assemble("""
            main:
              createVector * 2 a 5
              trace $reg
              try $e risky handler
              $o = createObj x 1
              set $o.x 2
              switch $value
                case 7
              endSwitch
              ret
            risky:
              throw "slip"
            handler:
              ret
            """));
        Assert.Contains(Lines, line => line.EndsWith("echo1 (#2注入=[Vector(length=2)])"));
        Assert.Contains(Lines, line => line.Contains("switch1 "));
        var listing = vm.decode();
        Assert.Contains("recshortset2 $o.x 2\r\n", listing);
        Assert.Contains("case 7\r\n", listing);
        vm.runScript(new GSAssemblerLite().assemble("set $a 1\nset $b 2\nadd $a $b"));
        Assert.Contains(Lines, line => line.EndsWith("add2 ([0]$a=1) ([1]$b=2)"));
    }

    [Fact]
    public void Names_can_be_obfuscated()
    {
        var script = new GSAssemblerLite().assemble("$o = createObj hp 3\ngetp hp\nget $o.hp\nret", null, "test")!;
        var keeper = new GSEncrypter();
        Assert.Contains("字典中尚不存在", Assert.Throws<Error>(() => keeper.encryptString("hp", false)).Message);
        keeper.encryptScript(script, FlashCore.createObject("hp", "q"));
        Assert.Contains(Enum_GSCmd.getpBetween2, AssembledScript.CodesOf(script));
        keeper.encryptScript(script);
        Assert.Equal("test已被加密过", Lines[^1]);
    }
}
