import './src/core/shell/register';
